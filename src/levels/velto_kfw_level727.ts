import { moveByX } from '../engine/actions.ts';
import { DropLevel, type Release } from './forms/drop.ts';

/** Three wear their hair; one only wears it. */
export class velto_kfw_level727 extends DropLevel {
  private readonly touched = new Set<number>();

  protected override released({ item, i, tap, path }: Release): void {
    this.clickMusic();
    if (path > 1) this.touched.add(i);
    if (i === 0 && !this.lies(item, this.mountainPos[this.last])) this.isFinsh = true;
    if (tap || this.isFinsh) this.onBtn({ target: item }, 0);
  }

  /** The other hats make room. */
  protected override right(): void {
    const head = this.bagArray[this.last];
    this.bagArray.forEach((item, i) => {
      if (i !== this.last && !this.touched.has(i)) item.run(moveByX(0.5, -100));
    });
    this.after(0.5, () => this.tickBy(head));
  }
}
