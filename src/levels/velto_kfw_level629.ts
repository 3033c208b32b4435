import { call, moveTo, sequence } from '../engine/actions.ts';
import type { Point } from '../engine/geometry.ts';
import { DropLevel, type Release } from './forms/drop.ts';

/** The word wins, not the car. */
export class velto_kfw_level629 extends DropLevel {
  protected override readonly rightId = 2;
  protected override readonly reach = [1 / 2, 1 / 2] as const;
  protected override readonly movers = 2;
  protected override readonly targets = 1;
  protected override readonly tickAt = { x: 308, y: -116 };

  /** The red car is stuck behind the blue one. */
  protected override step(i: number, by: Point): Point {
    if (i === 0) return by;
    const [, red, blue] = this.bagArray;
    return { x: red.x + by.x + red.width / 2 <= blue.x - blue.width / 2 ? by.x : 0, y: 0 };
  }

  protected override released({ i, hits }: Release): void {
    this.clickMusic();
    if (i) return;
    if (hits.length) {
      this.isFinsh = true;
      this.onBtn({ target: this.bagArray[this.last] }, 2);
    } else this.slideHome(0);
  }

  protected override right(): void {
    this.bagArray[0].run(
      sequence(
        moveTo(0.2, 283, -66),
        call(() => this.playRightAction()),
      ),
    );
  }
}
