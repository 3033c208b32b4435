import type { Point } from '../engine/geometry.ts';
import type { Node } from '../engine/node.ts';
import { screen } from '../engine/screen.ts';
import { RaceLevel } from './sets/race.ts';

const along = ({ x, y, width }: Node, by: Point): Point => ({
  x: Math.abs(x + by.x) + width / 2 > screen.width / 2 ? x : x + by.x,
  y,
});

export class velto_kfw_level411 extends RaceLevel {
  override onLoad(): void {
    super.onLoad();
    this.loosen(this.snail, along, () => {
      if (Math.abs(this.snail.x - this.destination.x) >= this.destination.width / 2) return false;
      this.finish(true);
      return true;
    });
  }
}
