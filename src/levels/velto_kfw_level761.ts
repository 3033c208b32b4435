import { worldBox } from '../engine/boxes.ts';
import type { TouchEvent } from '../engine/touch.ts';
import { onRub } from './forms/rub.ts';
import { own, StepLevel } from './forms/steps.ts';

export class velto_kfw_level761 extends StepLevel {
  protected override readonly decoy = 'phone';
  protected override readonly drags = ['basketball'];
  protected readonly steps = [own('write', { hide: 'pencil', sound: null })];

  override onLoad(): void {
    super.onLoad();
    const [pencil, note] = [this.thing('pencil'), this.thing('text')];
    pencil.on('touch-move', ({ delta }: TouchEvent) => {
      if (this.open) this.follow(pencil, delta);
    });
    onRub(
      pencil,
      () => {
        if (!worldBox(pencil).touches(worldBox(note))) return;
        note.opacity += 3;
        if (note.opacity >= 255) this.did('write');
      },
      () => this.open,
    );
  }
}
