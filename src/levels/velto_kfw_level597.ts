import type { Node } from '../engine/node.ts';
import { DropLevel } from './forms/drop.ts';
import { onScrub } from './forms/rub.ts';

/** He has no face to go home with, once it is rubbed off. */
export class velto_kfw_level597 extends DropLevel {
  protected override readonly rightId = 2;
  protected override readonly movers = 0;
  protected override readonly tickAt = { x: -81, y: -249 };

  override setUpTouch(item: Node, i: number): void {
    super.setUpTouch(item, i);
    const face = item.child(0)?.child(0) as Node;
    onScrub(
      item,
      face,
      0,
      () => this.autoSolve(),
      () => this.isMoving && !this.isEnd,
    );
  }

  protected override right(): void {
    this.isMoving = false;
    this.playRightAction();
  }
}
