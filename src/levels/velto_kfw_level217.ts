import type { Point } from '../engine/geometry.ts';
import type { TouchEvent } from '../engine/touch.ts';
import { OneCrossLevel } from './forms/classic.ts';

/** The cross falls where the finger did. */
export class velto_kfw_level217 extends OneCrossLevel {
  protected override readonly rightId = 2;

  protected override crossAt(event: TouchEvent): Point {
    return this.node.toLocal(event.location);
  }
}
