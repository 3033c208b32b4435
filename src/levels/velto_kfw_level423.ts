import type { Node } from '../engine/node.ts';
import { DropLevel, type Release } from './forms/drop.ts';

/** What isn't there yet comes out where the sponge goes. */
export class velto_kfw_level423 extends DropLevel {
  protected override readonly rightId = 2;
  protected override readonly raise = false;
  protected override readonly grow = 0;
  protected override readonly ceiling = 350;
  protected override readonly reach = [1 / 2, 1 / 8] as const;
  protected override readonly tickAt = { x: 65, y: -210 };

  protected override movable(i: number): boolean {
    return i === 1;
  }
  protected override isTarget(i: number): boolean {
    return i === 0;
  }

  protected override moved(_item: Node, i: number): void {
    const [board] = this.bagArray;
    if (!this.hits(i).length) return;
    board.opacity++;
    if (board.opacity < 255) return;
    this.isMoving = false;
    this.autoSolve();
  }
  /** There is nothing to see where the board is, but it can be tapped. */
  protected override released({ item, i, tap }: Release): void {
    if (tap && i !== 1) this.onBtn({ target: item }, 1);
  }

  protected override autoSolve(): void {
    this.bagArray[0].opacity = 255;
    super.autoSolve();
  }
}
