import type { Point } from '../../engine/geometry.ts';
import type { Node } from '../../engine/node.ts';
import { face } from '../moves.ts';
import { BasePass } from './BasePass.ts';

/** Two rooms side by side. */
export type Way = readonly [number, number];

/** Seconds from room to room. */
const PACE = 0.6;

/** Levels of rooms, each a place of `_area`, with gates between them. */
export abstract class Rooms extends BasePass {
  protected abstract override _area: Point[];
  protected open: readonly Way[] = [];

  protected set(way: Way, isOpen: boolean): void {
    this.open = isOpen ? [...this.open, way] : this.open.filter((one) => one !== way);
  }

  protected isOpen(a: number, b: number): boolean {
    return this.open.some((way) => way.includes(a) && way.includes(b));
  }

  /** The node swims to the next place; then it tells what is left of the way. */
  protected swim(node: Node, [next, ...rest]: number[], reached: (place: number, rest: number[]) => void): void {
    face(node, this._area[next].x);
    this.moveTo(next, node, PACE, () => reached(next, rest));
  }
}
