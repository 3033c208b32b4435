import { worldBox } from '../engine/boxes.ts';
import type { TouchEvent } from '../engine/touch.ts';
import { onRub } from './forms/rub.ts';
import { drop, own, StepLevel } from './forms/steps.ts';

/** The sea is behind the hoarding. */
export class velto_kfw_level751 extends StepLevel {
  protected override readonly decoy = 'boat';
  protected readonly steps = [
    drop('bowl', 'mermaid1', { show: 'mermaid2' }),
    drop('brush1', 'mermaid2', { show: ['brush2', 'mermaid2'] }),
    own('wipe', { hide: 'board', sound: null }),
  ];

  override onLoad(): void {
    super.onLoad();
    const [brush, board] = [this.thing('brush2'), this.thing('board')];
    onRub(
      brush,
      () => {
        if (!worldBox(brush).touches(worldBox(board))) return;
        board.opacity -= 3;
        if (board.opacity <= 0) this.did('wipe');
      },
      () => this.state === 2,
    );
    brush.on('touch-move', ({ delta }: TouchEvent) => {
      if (this.open) this.follow(brush, delta);
    });
  }
}
