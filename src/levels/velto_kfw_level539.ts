import type { Node } from '../engine/node.ts';
import { DropLevel } from './forms/drop.ts';

export class velto_kfw_level539 extends DropLevel {
  protected override readonly raise = false;
  protected override readonly ceiling = 350;
  protected override readonly movers = 1;
  protected override readonly targets = 1;

  protected override right(target: Node = this.bagArray[0]): void {
    this.tickBy(target, 150, -100);
  }
}
