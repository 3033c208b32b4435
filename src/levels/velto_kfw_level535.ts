import { delay, moveTo, sequence } from '../engine/actions.ts';
import type { Point } from '../engine/geometry.ts';
import type { Node } from '../engine/node.ts';
import { velto_kfw_level534 } from './velto_kfw_level534.ts';

export class velto_kfw_level535 extends velto_kfw_level534 {
  protected override readonly crossRides = false;

  /** Wherever it is let go, it is wrong. */
  protected override lifted(pen: Node, home: Point, tap: boolean): void {
    this.onBtn({ target: pen }, 2);
    pen.run(sequence(delay(tap ? 0 : 0.5), moveTo(0.2, home.x, home.y)));
  }

  protected override right(target: Node = this.pen): void {
    this.tickBy(target, 25, -150);
  }
}
