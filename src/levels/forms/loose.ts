// Things can be pushed aside, and may hide what is asked for.

import { distance } from '../../engine/geometry.ts';
import type { Node } from '../../engine/node.ts';
import type { TouchEvent } from '../../engine/touch.ts';
import { OptionLevel } from './classic.ts';

type Range = readonly [least: number, most: number];

export const FREE: Range = [Number.NEGATIVE_INFINITY, Number.POSITIVE_INFINITY];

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
