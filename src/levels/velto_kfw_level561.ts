import { node } from '../engine/bindings.ts';
import type { Node } from '../engine/node.ts';
import { DropLevel } from './forms/drop.ts';
import { onScrub } from './forms/rub.ts';

/** The sentence lacks its last mark; strokes behind it bring it out. */
export class velto_kfw_level561 extends DropLevel {
  redcircle = node('redCircle');
  protected override readonly rightId = 2;
  protected override readonly raise = false;
  protected override readonly crossRides = true;
  protected override readonly movers = 0;

  override setUpTouch(item: Node, i: number): void {
    super.setUpTouch(item, i);
    onScrub(
      item,
      item,
      255,
      () => this.autoSolve(),
      () => this.isMoving && !this.isEnd,
    );
  }

  protected override autoSolve(): void {
    this.isFinsh = true;
    this.isMoving = false;
    this.onBtn({ target: this.bagArray[0] }, 2);
  }
  protected override right(mark: Node = this.bagArray[0]): void {
    this.redcircle.position = mark.position;
    this.redcircle.active = true;
    this.after(0.3, () => this.tickBy(mark));
  }
}
