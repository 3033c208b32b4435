import type { Node } from '../engine/node.ts';
import { swellWith } from './forms/gestures.ts';
import { velto_kfw_level520 } from './velto_kfw_level520.ts';

/** The odd one hides under another. */
export class velto_kfw_level586 extends velto_kfw_level520 {
  override setUpTouch(pig: Node): void {
    swellWith(pig, [pig], () => !this.isEnd);
    super.setUpTouch(pig);
  }

  protected override right(target: Node = this.node): void {
    this.tickBy(target, 60, -100);
  }
}
