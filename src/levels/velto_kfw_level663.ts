import { moveTo } from '../engine/actions.ts';
import { DropLevel, type Release } from './forms/drop.ts';

/** All three shapes go into the same frame. */
export class velto_kfw_level663 extends DropLevel {
  finshArr = [0, 0, 0];
  protected override readonly movers = 3;

  protected override released(release: Release): void {
    const { item, i, hits } = release;
    if (i < 3) this.finshArr[i] = 0;
    if (hits[0] !== 3) {
      super.released(release);
      return;
    }
    const { pos } = this.initPos[3];
    this.mountainPos[i].pos = pos;
    item.run(moveTo(0.2, pos.x, pos.y));
    this.finshArr[i] = 1;
    this.clickMusic();
    if (this.finshArr.includes(0)) return;
    this.isFinsh = true;
    this.onBtn({ target: item }, 0);
  }

  protected override right(): void {
    this.tickBy(this.bagArray[0]);
  }
}
