import type { Node } from '../engine/node.ts';
import { ALL, DropLevel, type Release } from './forms/drop.ts';

export class velto_kfw_level518 extends DropLevel {
  isChange = false;
  protected override readonly rightId = 2;
  protected override readonly ceiling = 350;
  protected override readonly pause = 1.2;
  protected override readonly raise = false;
  protected override readonly grow = 0;
  protected override readonly recordFollows = false;
  protected override readonly reach = [1 / 2, 1 / 8] as const;
  protected override readonly movers = ALL;
  protected override readonly targets = ALL;

  protected override released({ i, path, hits }: Release): void {
    this.clickMusic();
    if (hits.length) this.swap();
    else this.jumpHome(i);
    // A tapping finger rolls a little.
    if (path > 10) return;
    const first = i === (this.isChange ? 1 : 0);
    this.onBtn({ target: this.bagArray[i] }, first ? 2 : 1);
  }

  private swap(): void {
    this.initPos.reverse();
    this.bagArray.forEach((_, i) => {
      this.jumpHome(i);
    });
    this.isChange = !this.isChange;
    this.isFinsh = !this.isFinsh;
  }

  protected override right(target: Node = this.node): void {
    this.tickBy(target, 25, -60);
  }
}
