import { call, jumpTo, sequence } from '../engine/actions.ts';
import { node } from '../engine/bindings.ts';
import { PostureLevel } from './forms/posture.ts';

export class velto_kfw_level237 extends PostureLevel {
  bird = node('btn2');
  landed = node('btn3');
  protected readonly gesture = 'SHAKE';
  protected override readonly seconds = 0.2;

  protected override solve(): void {
    if (!this.only1) return;
    this.only1 = false;
    const { x, y } = this.landed;
    this.bird.run(
      sequence(
        jumpTo(0.4, x, y, 100),
        call(() => {
          this.bird.active = false;
          this.landed.active = true;
          this.playRightAction();
        }),
      ),
    );
  }
}
