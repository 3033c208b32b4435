import type { Node } from '../engine/node.ts';
import { DropLevel, type Release } from './forms/drop.ts';
import { onScrub } from './forms/rub.ts';

/** The wish says it: away with the old. */
export class velto_kfw_level596 extends DropLevel {
  protected override readonly rightId = 2;
  protected override readonly ceiling = 350;
  protected override readonly movers = 2;
  protected override readonly tickAt = { x: -54, y: -66 };

  override setUpTouch(item: Node, i: number): void {
    super.setUpTouch(item, i);
    if (i === this.last)
      onScrub(
        item,
        item.child(0) as Node,
        0,
        () => this.autoSolve(),
        () => this.isMoving && !this.isEnd,
      );
  }

  protected override released({ item, i, path }: Release): void {
    this.onBtn({ target: item }, i);
    this.after(path > 1 ? 0.5 : 0, () => this.jumpHome(i));
  }

  protected override right(): void {
    this.isMoving = false;
    this.playRightAction();
  }
}
