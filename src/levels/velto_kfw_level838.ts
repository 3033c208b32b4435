import { moveTo } from '../engine/actions.ts';
import { worldBox } from '../engine/boxes.ts';
import type { TouchEvent } from '../engine/touch.ts';
import { drop, FencedStepLevel, own } from './forms/steps.ts';

export class velto_kfw_level838 extends FencedStepLevel {
  protected override readonly drags = ['gun', 'sword'];
  protected readonly steps = [
    own('uncover'),
    drop('stone', 'light1', { show: ['stone', 'light2', 'electric'], sound: 'velto_kfw_thunder' }),
    drop('stone', 'hero', { show: ['stone', 'hero'], after: () => this.attract() }),
  ];

  override onLoad(): void {
    super.onLoad();
    const [shield, lamp] = [this.thing('shield'), this.thing('light1')];
    shield.on('touch-move', ({ delta }: TouchEvent) => {
      if (this.open) this.follow(shield, delta);
    });
    shield.on('touch-end', () => {
      if (!worldBox(shield).touches(worldBox(lamp))) this.did('uncover');
    });
  }

  private attract(): void {
    const { x, y } = this.thing('pos');
    this.thing('electric').active = false;
    this.thing('stone').run(moveTo(0.1, x, y));
    this.after(0.1, () => {
      this.sound({ name: 'velto_kfw_thunder' });
      this.thing('cry').active = true;
    });
    this.after(1.1, () => {
      for (const name of ['gun', 'shield', 'light2', 'sword']) this.thing(name).run(moveTo(0.2, x, y));
    });
    this.after(1.5, () => this.playRightAction());
  }
}
