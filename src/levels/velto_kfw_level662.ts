import type { Point } from '../engine/geometry.ts';
import { screen } from '../engine/screen.ts';
import { DropLevel, type Release } from './forms/drop.ts';

/** Whatever has left the screen no longer counts. */
export class velto_kfw_level662 extends DropLevel {
  protected override readonly clickOnEveryRelease = true;

  protected override movable(): boolean {
    return true;
  }
  protected override allowed(_i: number, { y }: Point): boolean {
    return y >= this.area.bottom && y <= this.area.top;
  }

  protected override released({ item, i }: Release): void {
    if (Math.abs(item.x + screen.width / 2) <= 50) {
      this.isFinsh = true;
      this.onBtn({ target: item }, i);
    }
    this.clickMusic();
  }

  protected override right(): void {
    this.tickBy(this.bagArray[this.last], 230);
  }
}
