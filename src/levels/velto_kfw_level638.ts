import { moveTo } from '../engine/actions.ts';
import { node } from '../engine/bindings.ts';
import { DropLevel, type Release } from './forms/drop.ts';

export class velto_kfw_level638 extends DropLevel {
  caiNode = node('carrot');
  finshArr = [0, 0, 0];
  protected override readonly rightId = 2;
  protected override readonly movers = 3;

  protected override isTarget(i: number): boolean {
    return i > 2 && i < 6;
  }

  protected override released({ item, i, tap, hits }: Release): void {
    if (i < 3) {
      const placed = hits.includes(i + 3);
      this.finshArr[i] = placed ? 1 : 0;
      if (placed) {
        const { x, y } = this.initPos[i + 3].pos;
        item.run(moveTo(0.2, x, y));
        this.clickMusic();
      }
    }
    this.isFinsh = !this.finshArr.includes(0);
    if (tap || this.isFinsh) this.onBtn({ target: i < 3 ? item : this.caiNode }, 2);
  }

  protected override right(): void {
    this.tickBy(this.bagArray[this.last], 75, -200);
  }
}
