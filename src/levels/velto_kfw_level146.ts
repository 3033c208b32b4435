import { node } from '../engine/bindings.ts';
import { ConfirmLevel } from './forms/classic.ts';

/** One of three boxes tells the truth, and another one holds the ring. */
export class velto_kfw_level146 extends ConfirmLevel {
  img1 = node();
  img2 = node();
  wrongNode2 = node('wrong2');

  /** Nothing is collected here: the boxes answer. */
  protected right(): boolean {
    return false;
  }

  playFalseAction1(): void {
    this.playFalseAction();
  }
  playFalseAction2(): void {
    if (this.free) this.miss(this.wrongNode2);
  }

  override playRightAction(): void {
    if (!this.free) return;
    this.only1 = false;
    this.img1.active = false;
    this.img2.active = true;
    super.playRightAction();
  }
}
