import type { Look } from '../engine/look/textures.ts';
import type { Node } from '../engine/node.ts';
import { ALL, VainLevel } from './forms/drop.ts';

/** Swung about for long enough, anything dries. */
export class velto_kfw_level450 extends VainLevel {
  clothesSpriteFrame: Look = 't-shirt';
  /** How far the clothes were swung, in px. */
  clothesDistance = 0;
  private seen = 0;
  protected override readonly rightId = 2;
  protected override readonly needsFlag = true;
  protected override readonly movers = ALL;

  protected override moved(clothes: Node, i: number, path: number): void {
    if (i !== this.last) return;
    this.clothesDistance += path - (path > this.seen ? this.seen : 0);
    this.seen = path;
    if (this.clothesDistance < 3000 || this.isFinsh) return;
    this.dry(clothes);
    this.isMoving = false;
    this.isFinsh = true;
    this.clickMusic();
    this.slideHome(i);
    this.after(0.2, () => this.onBtn({}, 2));
  }

  private dry(clothes: Node): void {
    this.relook(clothes.child(0), this.clothesSpriteFrame);
  }

  protected override autoSolve(): void {
    this.dry(this.bagArray[this.last]);
    super.autoSolve();
  }
}
