import { call, moveTo, scaleTo, sequence, spawn } from '../engine/actions.ts';
import { node } from '../engine/bindings.ts';
import { DropLevel, type Release } from './forms/drop.ts';

/** A hole in the ground is a pit; on a wall it is a door. */
export class velto_kfw_level635 extends DropLevel {
  man = node();
  protected override readonly rightId = 2;
  protected override readonly pause = 1.2;
  protected override readonly raise = false;
  protected override readonly grow = 0;
  protected override readonly ceiling = 350;
  protected override readonly movers = 1;
  protected override readonly targets = 1;

  protected override released({ item, i, tap, hits }: Release): void {
    this.clickMusic();
    if (i === 0 && hits.length) {
      this.isFinsh = true;
      item.run(moveTo(0.1, this.bagArray[this.last].x, this.initPos[0].pos.y));
    } else if (!tap) {
      this.slideHome(i);
      return;
    }
    this.onBtn({ target: item }, 2);
  }

  protected override right(): void {
    const wall = this.bagArray[this.last];
    this.man.run(
      sequence(
        spawn(moveTo(0.2, -114, -179), scaleTo(0.2, 0.6)),
        call(() => this.tickBy(wall, 25, -60)),
      ),
    );
  }
}
