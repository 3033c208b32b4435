import type { Node } from '../engine/node.ts';
import { DropLevel } from './forms/drop.ts';

export class velto_kfw_level539 extends DropLevel {
  protected override readonly raise = false;

  protected override movable(i: number): boolean {
    return i === 0;
  }
  protected override isTarget(i: number): boolean {
    return i === this.last;
  }
  protected override right(target: Node = this.bagArray[0]): void {
    this.tickBy(target, 150, -100);
  }
}
