import type { Node } from '../engine/node.ts';
import { ALL, DropLevel, type Release } from './forms/drop.ts';

export class velto_kfw_level724 extends DropLevel {
  protected override readonly rightId = 2;
  protected override readonly needsFlag = false;
  protected override readonly movers = ALL;
  protected override readonly targets = 0;

  protected override released({ item, i, tap }: Release): void {
    this.clickMusic();
    if (tap) this.onBtn({ target: item }, i);
  }
  protected override right(target: Node = this.bagArray[2]): void {
    this.tickBy(target);
  }
}
