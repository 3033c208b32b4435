// Things stay where a finger leaves them: their place is the answer, or what they hid.

import { call, moveTo, sequence } from '../../engine/actions.ts';
import { distance, type Point } from '../../engine/geometry.ts';
import type { Node } from '../../engine/node.ts';
import type { TouchEvent } from '../../engine/touch.ts';
import { velto_kfw_TouchDragger } from '../../script/velto_kfw_TouchDragger.ts';
import { type ClassicLevel, ConfirmLevel, OptionLevel } from './classic.ts';

type Range = readonly [from: number, to: number];

export const FREE: Range = [Number.NEGATIVE_INFINITY, Number.POSITIVE_INFINITY];

const inside = (value: number, [from, to]: Range) => value >= from && value <= to;

/** Whether a thing lies this far to the right of another and above it; the ends count. */
export const lies = (thing: Point, from: Point, right: Range, above: Range): boolean =>
  inside(thing.x - from.x, right) && inside(thing.y - from.y, above);

/** Whatever could be dragged below a node stays where it is. */
export function stopDrags(root: Node): void {
  for (const dragger of root.gather(velto_kfw_TouchDragger)) dragger.stopMove();
}

/** Things that a finger carries, judged again and again by where they lie. */
export abstract class DragLevel extends ConfirmLevel {
  /** Seconds from one look to the next. */
  protected readonly period: number = 0.1;
  /** Nothing counts while a finger still holds one of them. */
  protected readonly released: boolean = true;
  protected draggers: velto_kfw_TouchDragger[] = [];

  override onLoad(): void {
    this.draggers = this.node.gather(velto_kfw_TouchDragger);
    this.poll(this.period, () => this.look());
  }

  protected look(): void {
    if (!this.only1 || (this.released && this.held) || !this.right()) return;
    stopDrags(this.node);
    this.solve();
  }

  protected get held(): boolean {
    return this.draggers.some((dragger) => dragger.getMoveState());
  }
}

interface Dragged {
  node: Node;
  /** A finger holds it. */
  getMoveState(): boolean;
}

/** A thing that can be dragged: let go where it isn't wanted, it slides home, and counts again once there. */
export function homing(
  level: ClassicLevel,
  dragger: Dragged,
  seconds: number,
  wanted: () => boolean,
  period = 0.1,
): void {
  const { node } = dragger;
  const home = node.position;
  let sliding = false;
  level.poll(period, () => {
    if (!level.only1 || sliding || dragger.getMoveState() || wanted() || !distance(node, home)) return;
    sliding = true;
    const there = call(() => {
      sliding = false;
    });
    node.run(sequence(moveTo(seconds, home.x, home.y), there));
  });
}

/** Puts a thing under another node; on the screen it stays where it is. */
export function handOver(thing: Node, to: Node): void {
  const at = thing.getWorldPosition();
  to.addChild(thing);
  thing.position = to.toLocal(at);
}

/** Follows a finger along the ways that it has. What got past an end comes back a little, and that move is lost. */
export function onLoose(item: Node, ways: { x?: Range; y?: Range }, live = () => true): void {
  item.on('touch-move', (event: TouchEvent) => {
    if (!live()) return;
    for (const axis of ['y', 'x'] as const) {
      const [least, most] = ways[axis] ?? FREE;
      if (item[axis] < least) item[axis] = least + 10;
      else if (item[axis] > most) item[axis] = most - 10;
      else continue;
      return;
    }
    event.stopPropagation();
    const { x, y } = event.delta;
    item.position = { x: item.x + (ways.x ? x : 0), y: item.y + (ways.y ? y : 0) };
  });
}

/** A touch after which the thing lies where it lay. */
export function onStill(item: Node, tapped: (event: TouchEvent) => void, slack = 2): void {
  let from = item.position;
  item.on('touch-start', () => {
    from = item.position;
  });
  item.on('touch-end', (event: TouchEvent) => {
    if (Math.abs(item.x - from.x) < slack && Math.abs(item.y - from.y) < slack) tapped(event);
  });
}

const BOTTOM = -410;
const TOP = 350;
const LEFT = -340;
const RIGHT = 350;

/**
 * Pieces that stay where they are dropped. One that has got past an edge is put back, and that move is lost.
 * All share one finger: what stops it stops every drag.
 */
export class Clamped {
  isMoving = false;

  constructor(items: Node[], live: () => boolean, tapped: (event: TouchEvent) => void) {
    for (const item of items) {
      let from = item.position;
      item.on('touch-start', () => {
        this.isMoving = true;
        from = item.position;
      });
      item.on('touch-move', (event: TouchEvent) => {
        if (!live() || !this.isMoving || putBack(item)) return;
        item.position = { x: item.x + event.delta.x, y: item.y + event.delta.y };
        event.stopPropagation();
      });
      item.on('touch-end', (event: TouchEvent) => {
        this.isMoving = false;
        if (distance(item, from) < 10) tapped(event);
      });
      item.on('touch-cancel', () => {
        this.isMoving = false;
      });
    }
  }
}

function putBack(item: Node): boolean {
  const half = item.width / 2;
  if (item.y < BOTTOM) item.y = BOTTOM + 10;
  else if (item.y > TOP - half) item.y = TOP - half;
  else if (item.x < LEFT + half) item.x = LEFT + half;
  else if (item.x > RIGHT - half) item.x = RIGHT - half;
  else return false;
  return true;
}

/** Six wrong answers that can be pushed aside; the right one lies beneath. */
export abstract class BeneathLevel extends OptionLevel {
  rightId = 7;
  protected abstract get covers(): Node[];

  override onLoad(): void {
    this.covers.forEach((cover, i) => {
      onLoose(cover, { x: FREE, y: [-410, 350] });
      onStill(cover, (event: TouchEvent) => {
        if (!this.btnState[i]) this.wrongNode[i].position = cover.position;
        this.onBtn(event, String(i + 1));
      });
    });
  }
}
