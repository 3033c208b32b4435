import type { Point } from '../engine/geometry.ts';
import type { Node } from '../engine/node.ts';
import { DropLevel, type Release } from './forms/drop.ts';

/** His nose can be pulled out, to the left only. */
export class velto_kfw_level444 extends DropLevel {
  protected override readonly rightId = 9;
  protected override readonly needsFlag = false;
  protected override readonly raise = false;
  protected override readonly grow = 0;
  protected override readonly ceiling = 350;
  protected override readonly targets = 1;
  protected override readonly crossAt = { x: 0, y: 0 };

  protected override step(i: number, by: Point): Point {
    if (i) return by;
    return { x: Math.min(by.x, this.initPos[0].pos.x - this.bagArray[0].x), y: 0 };
  }

  protected override moved(nose: Node, i: number): void {
    const longest = this.initPos[0].pos.x - 65;
    if (i || nose.x >= longest) return;
    nose.x = longest;
    this.isMoving = false;
    this.onBtn({}, 9);
  }

  protected override released({ item, i, hits }: Release): void {
    this.clickMusic();
    if (i && hits.length) this.onBtn({ target: item }, 1);
  }

  protected override autoSolve(): void {
    this.bagArray[0].x -= 65;
    this.onBtn({}, 9);
  }

  override init(): void {
    if (!this.isEnd) for (const i of this.bagArray.keys()) this.jumpHome(i);
  }
}
