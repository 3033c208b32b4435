import { node } from '../engine/bindings.ts';
import { ClassicKeypad } from './forms/numbers.ts';
import { type PostureHold, watchPosture } from './forms/posture.ts';

/** The value stands on the side that lies down. */
export class velto_kfw_level51 extends ClassicKeypad {
  numNode = node();
  answer = 520;
  private posture!: PostureHold;

  override onLoad(): void {
    this.posture = watchPosture(this, 'ADOWN', 0, () => {
      this.numNode.active = true;
    });
  }

  override init(): void {
    super.init();
    this.countLabel.string = '0';
  }

  override playRightAction(): void {
    this.posture.stop();
    super.playRightAction();
  }
}
