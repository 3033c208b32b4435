import { screen } from '../engine/screen.ts';
import { carry } from './forms/carry.ts';
import { RaceLevel } from './forms/race.ts';

export class velto_kfw_level411 extends RaceLevel {
  override onLoad(): void {
    super.onLoad();
    const { snail } = this;
    carry(this, snail, {
      step: ({ x, y, width }, by) => ({ x: Math.abs(x + by.x) + width / 2 > screen.width / 2 ? x : x + by.x, y }),
      moved: () => {
        if (!this.isStart) return true;
        if (Math.abs(snail.x - this.destination.x) >= this.destination.width / 2) return false;
        this.finish(true);
        return true;
      },
      lifted: () => {
        if (this.isStart) this.clickMusic();
      },
    });
  }
}
