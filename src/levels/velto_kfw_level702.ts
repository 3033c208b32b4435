import { DropLevel, type Release } from './forms/drop.ts';

export class velto_kfw_level702 extends DropLevel {
  /** Which digit lies in each place; none is -1. */
  nowArr = [-1, -1, -1, -1, -1];
  private readonly digits = [3, 1, 5, 6, 7];
  protected override readonly movers = 5;
  protected override readonly targets = 5;
  protected override readonly tickAt = { x: 206, y: -227 };

  protected override released({ i, path, hits: [place] }: Release): void {
    this.clickMusic();
    if (i > 4) {
      if (path < 5) this.clear(i - 5);
      return;
    }
    const from = this.nowArr.indexOf(i);
    if (from >= 0) this.nowArr[from] = -1;
    if (place === undefined) {
      this.slideHome(i);
      return;
    }
    this.clear(place - 5);
    this.nowArr[place - 5] = i;
    this.bagArray[i].position = this.initPos[place].pos;
    if (this.checkFinsh()) this.autoSolve();
  }

  private clear(place: number): void {
    const tile = this.nowArr[place];
    if (tile >= 0) this.slideHome(tile);
    this.nowArr[place] = -1;
  }

  checkFinsh(): boolean {
    if (this.nowArr.includes(-1)) return false;
    const [a, b, c, d, e] = this.nowArr.map((tile) => this.digits[tile]);
    return a * 100 + b * 10 + c + d * 10 + e === 382;
  }
}
