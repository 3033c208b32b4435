import { ALL, DropLevel, type Release } from './forms/drop.ts';

/** Rocks, papers, and the scissors last. */
const KINDS = [1, 1, 2, 2, 3];

export class velto_kfw_level636 extends DropLevel {
  protected override readonly rightId = 2;
  protected override readonly movers = ALL;
  protected override readonly targets = ALL;

  protected override released({ i, hits: [other] }: Release): void {
    this.clickMusic();
    if (other === undefined) return;
    const ahead = (KINDS[i] - KINDS[other] + 3) % 3;
    if (!ahead) {
      this.slideHome(i);
      return;
    }
    this.bagArray[ahead === 1 ? other : i].active = false;
    const scissors = this.bagArray[this.last];
    const left = this.bagArray.filter(({ active }) => active).length;
    this.isFinsh = scissors.active && left === 1;
    if (this.isFinsh || !scissors.active) this.onBtn({ target: scissors }, 2);
  }

  protected override right(): void {
    this.tickBy(this.bagArray[this.last], 25, -130);
  }
  override init(): void {
    if (!this.isEnd) this.allHome();
  }
}
