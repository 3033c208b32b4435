import type { TouchEvent } from '../engine/touch.ts';
import { ClassicCounter } from './forms/numbers.ts';

/** Counting leads nowhere: the letter stands in the question. */
export class velto_kfw_level134 extends ClassicCounter {
  answer = '';

  onClick(event: TouchEvent): void {
    if (!this.only1 || !this.redCircleNode) return;
    this.redCircleNode.position = event.target.position;
    this.showRedCircle();
  }

  override playRightAction(): void {
    if (!this.only1) return;
    this.only1 = false;
    super.playRightAction();
  }

  override onOkBtn(): void {
    this.crossOut(this.wrongNode, { after: () => this.init() });
  }
}
