import { call, jumpTo, sequence } from '../engine/actions.ts';
import { node } from '../engine/bindings.ts';
import { PostureLevel } from './forms/posture.ts';

export class velto_kfw_level237 extends PostureLevel {
  /** The bird in the tree, and where it lands. */
  btn2 = node('btn2');
  btn3 = node('btn3');
  protected readonly gesture = 'SHAKE';
  protected override readonly seconds = 0.2;

  protected override solve(): void {
    if (!this.only1) return;
    this.only1 = false;
    const { x, y } = this.btn3;
    this.btn2.run(
      sequence(
        jumpTo(0.4, x, y, 100),
        call(() => {
          this.btn2.active = false;
          this.btn3.active = true;
          this.playRightAction();
        }),
      ),
    );
  }
}
