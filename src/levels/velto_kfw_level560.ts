import type { Node } from '../engine/node.ts';
import { DropLevel } from './forms/drop.ts';
import { onScrub } from './forms/rub.ts';

/** One sign is pasted over: rubbing bares it. */
export class velto_kfw_level560 extends DropLevel {
  protected override readonly rightId = 2;
  protected override readonly raise = false;
  protected override readonly crossRides = true;
  protected override readonly movers = 0;
  protected override readonly targets = 0;

  override setUpTouch(item: Node, i: number): void {
    super.setUpTouch(item, i);
    if (i) return;
    const bare = () => {
      this.isFinsh = true;
      this.isMoving = false;
      this.onBtn({ target: item }, 2);
    };
    onScrub(item, item.child(1) as Node, 0, bare, () => this.isMoving && !this.isEnd);
  }

  protected override right(target: Node = this.bagArray[0]): void {
    this.tickBy(target, 150, -200);
  }
}
