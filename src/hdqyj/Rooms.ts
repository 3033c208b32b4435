import { distance, type Point } from '../engine/geometry.ts';
import type { Node } from '../engine/node.ts';
import { BasePass } from './BasePass.ts';
import { type OrganEntry, past, type Trigger } from './Organ.ts';
import { route } from './route.ts';

/** Two rooms side by side. */
export type Way = readonly [number, number];

const SPEED = 300;

/** Levels of rooms, each a place of `_area`, with gates between them. */
export abstract class Rooms extends BasePass {
  protected abstract override _area: Point[];
  protected open: readonly Way[] = [];

  /** A pin that opens ways one after another, one a pull, each while it is drawn past a point on the side of its sign. */
  protected gates(name: string, ...ways: (readonly [switchNum: number, ...Way])[]): OrganEntry {
    return {
      name,
      trigger: [
        ...ways.map(([switchNum, ...way], i) => past(switchNum, (out) => this.turn(way, out), i)),
        ...ways.slice(0, -1).map(([num]): Trigger => ({ type: 'rest', num })),
      ],
    };
  }

  protected turn(way: Way, isOpen: boolean): void {
    this.open = isOpen ? [...this.open, way] : this.open.filter((one) => one !== way);
    this.turned(way, isOpen);
  }

  protected abstract turned(way: Way, isOpen: boolean): void;

  protected isOpen(a: number, b: number): boolean {
    return this.open.some((way) => way.includes(a) && way.includes(b));
  }

  /** The places from one room to another, if only this way leads there. */
  protected through(way: Way, from: number, to: number): number[] | null {
    const others = this.open.filter((one) => one !== way);
    return route(from, to, others) ? null : route(from, to, this.open);
  }

  /** To the next place; then it tells what is left of the way. */
  protected swim(node: Node, [next, ...rest]: number[], reached: (place: number, rest: number[]) => void): void {
    const to = this._area[next];
    if (Math.abs(to.x - node.x) > 20) node.scaleX = to.x < node.x ? 1 : -1;
    this.moveTo(next, node, distance(node.position, to) / SPEED, () => reached(next, rest));
  }
}
