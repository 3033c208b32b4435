import { moveToX } from '../engine/actions.ts';
import { node } from '../engine/bindings.ts';
import { common } from '../script/velto_kfw_Common.ts';
import { DragLevel } from './forms/drag.ts';
import { tutorial } from './forms/level.ts';

/** Without what stands left of its anchor, the formula is true. */
export class velto_kfw_level78 extends DragLevel {
  foemualNode = node('btn1');
  protected override hints = tutorial;

  private get edge(): number {
    return -common.screenWidth / 2;
  }

  protected right(): boolean {
    return this.foemualNode.x >= this.edge && this.foemualNode.x < this.edge + 105;
  }

  protected override solve(): void {
    this.foemualNode.run(moveToX(0.1, this.edge));
    super.solve();
  }
}
