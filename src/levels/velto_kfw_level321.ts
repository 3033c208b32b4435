import type { Node } from '../engine/node.ts';
import { ChoiceLevel } from './forms/auto.ts';

export class velto_kfw_level321 extends ChoiceLevel {
  protected override right(target?: Node): void {
    // The cards are low: the tick stands on the answer's right half, over the cards around it.
    Object.assign(this.rightNode, { anchorX: 0.1, anchorY: -0.2 });
    if (target) target.siblingIndex = 999;
    this.playRightAction(target);
  }
}
