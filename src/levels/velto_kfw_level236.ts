import { call, jumpTo, sequence } from '../engine/actions.ts';
import { node } from '../engine/bindings.ts';
import { PostureLevel } from './forms/posture.ts';

export class velto_kfw_level236 extends PostureLevel {
  cork = node('btn2');
  foam = node('btn3');
  protected readonly gesture = 'SHAKE';
  protected override readonly seconds = 0.2;

  protected override solve(): void {
    if (!this.only1) return;
    this.only1 = false;
    this.cork.run(
      sequence(
        jumpTo(0.4, -100, 200, 100),
        call(() => {
          this.foam.active = true;
          this.playRightAction();
        }),
      ),
    );
  }
}
