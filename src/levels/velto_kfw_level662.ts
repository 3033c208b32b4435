import type { Point } from '../engine/geometry.ts';
import { screen } from '../engine/screen.ts';
import { ALL, DropLevel, type Release } from './forms/drop.ts';

/** Whatever has left the screen no longer counts. */
export class velto_kfw_level662 extends DropLevel {
  protected override readonly movers = ALL;

  /** It may leave sideways, but never so far that no finger finds it again. */
  protected override allowed(i: number, { x, y }: Point): boolean {
    const { left, right, bottom, top } = this.area;
    const out = this.bagArray[i].width / 2 - 60;
    return x >= left - out && x <= right + out && y >= bottom && y <= top;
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
