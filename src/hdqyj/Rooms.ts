import type { Point } from '../engine/geometry.ts';
import type { Node } from '../engine/node.ts';
import { BasePass } from './BasePass.ts';

/** Two rooms side by side. */
export type Way = readonly [number, number];

/** Levels of rooms, each a place of `_area`, with gates between them. */
export abstract class Rooms extends BasePass {
  protected abstract override _area: Point[];
  protected open: readonly Way[] = [];
  /** Seconds from room to room. */
  protected readonly pace: number = 0.6;

  protected set(way: Way, isOpen: boolean): void {
    this.open = isOpen ? [...this.open, way] : this.open.filter((one) => one !== way);
  }

  protected isOpen(a: number, b: number): boolean {
    return this.open.some((way) => way.includes(a) && way.includes(b));
  }

  /** To the next place; then it tells what is left of the way. */
  protected swim(node: Node, [next, ...rest]: number[], reached: (place: number, rest: number[]) => void): void {
    const to = this._area[next];
    if (Math.abs(to.x - node.x) > 20) node.scaleX = to.x < node.x ? 1 : -1;
    this.moveTo(next, node, this.pace, () => reached(next, rest));
  }
}
