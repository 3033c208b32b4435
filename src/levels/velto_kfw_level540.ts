import { DropLevel, type Release } from './forms/drop.ts';

/** Empty is equal too. */
export class velto_kfw_level540 extends DropLevel {
  finshNum = 6;
  protected override readonly rightId = 2;
  protected override readonly ceiling = 350;

  /** Six batteries, then what is in them. */
  protected override movable(i: number): boolean {
    return i > 5;
  }

  protected override released({ item, i, tap }: Release): void {
    if (i > 5 && !this.lies(item, this.mountainPos[i - 6])) {
      item.active = false;
      this.finshNum--;
      this.isFinsh = !this.finshNum;
    } else this.slideHome(i);
    this.clickMusic();
    if (tap || this.isFinsh) this.onBtn({ target: item }, 2);
  }
}
