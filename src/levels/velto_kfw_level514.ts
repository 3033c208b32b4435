import { node } from '../engine/bindings.ts';
import type { Node } from '../engine/node.ts';
import { DropLevel, type Release } from './forms/drop.ts';

export class velto_kfw_level514 extends DropLevel {
  pic2Node = node('pic2');
  protected override readonly rightId = 2;
  protected override readonly ceiling = 350;
  protected override readonly pause = 1.5;
  protected override readonly raise = false;
  protected override readonly grow = 0;
  protected override readonly recordFollows = false;

  protected override movable(i: number): boolean {
    return i === 2;
  }
  protected override isTarget(i: number): boolean {
    return i === 1;
  }

  protected override released({ item, i, tap, hits }: Release): void {
    if (tap) {
      this.clickMusic();
      this.onBtn({ target: i === 2 ? this.pic2Node : item }, i);
    } else if (i !== 2 || hits.length) this.slideHome(i);
    else {
      item.active = false;
      this.isFinsh = true;
      this.onBtn({ target: this.bagArray[1] }, 2);
    }
  }

  protected override right(target: Node = this.bagArray[1]): void {
    this.clickMusic();
    this.tickBy(target, 50);
  }
}
