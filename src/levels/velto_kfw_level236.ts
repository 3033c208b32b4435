import { call, jumpTo, sequence } from '../engine/actions.ts';
import { node } from '../engine/bindings.ts';
import { PostureLevel } from './forms/posture.ts';

export class velto_kfw_level236 extends PostureLevel {
  /** The cork, and the foam after it. */
  btn2 = node('btn2');
  btn3 = node('btn3');
  protected readonly gesture = 'SHAKE';
  protected override readonly seconds = 0.2;

  protected override solve(): void {
    if (!this.only1) return;
    this.only1 = false;
    this.btn2.run(
      sequence(
        jumpTo(0.4, -100, 200, 100),
        call(() => {
          this.btn3.active = true;
          this.playRightAction();
        }),
      ),
    );
  }
}
