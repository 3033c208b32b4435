import { moveByX } from '../engine/actions.ts';
import { node } from '../engine/bindings.ts';
import { common } from '../script/velto_kfw_Common.ts';
import { DragLevel } from './forms/drag.ts';

export class velto_kfw_level20 extends DragLevel {
  dogNode = node('btn2');
  protected override readonly released = false;

  protected right(): boolean {
    return Math.abs(this.dogNode.x) > common.screenWidth / 2 + 50;
  }

  /** The rest of it follows. */
  protected override solve(): void {
    this.dogNode.run(moveByX(0.2, this.dogNode.x < 0 ? -200 : 200));
    super.solve();
  }
}
