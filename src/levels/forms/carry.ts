// One thing follows the finger; what it means is the level's own affair.

import { moveTo } from '../../engine/actions.ts';
import type { Point } from '../../engine/geometry.ts';
import type { Node } from '../../engine/node.ts';
import { DESIGN, screen } from '../../engine/screen.ts';
import type { TouchEvent } from '../../engine/touch.ts';
import type { AutoLevel } from './auto.ts';
import { swellWith } from './gestures.ts';

export interface CarryRules {
  /** Where a finger's step takes the item. */
  step?: (item: Node, by: Point) => Point;
  /** A finger that goes no further than that taps, and moves nothing. */
  slack?: number;
  /** After each step: true lets go at once, as if the finger had been lifted. */
  moved?: () => boolean | undefined;
  lifted?: (tap: boolean) => void;
}

export const freely = ({ x, y }: Node, by: Point): Point => ({ x: x + by.x, y: y + by.y });

/** May leave at the sides, but keeps away from the host's bars above and below. */
export function overSides(item: Node, by: Point): Point {
  const { x, y } = freely(item, by);
  const unit = screen.height / DESIGN.height;
  return { x, y: y >= -400 * unit && y <= 350 * unit ? y : item.y };
}

/** The same, with the middle on the screen. */
export function onScreen(item: Node, by: Point): Point {
  const { x, y } = freely(item, by);
  return Math.abs(x) > screen.width / 2 || Math.abs(y) > screen.height / 2 ? item.position : overSides(item, by);
}

const between = (to: number, low: number, high: number, from: number): boolean =>
  to >= Math.min(low, from) && to <= Math.max(high, from);

/** A step out of the area is refused whole; what starts outside may come in. `whole`: no side of it leaves the screen. */
export const within =
  (bottom = -400, top = 350, whole = false) =>
  (item: Node, by: Point): Point => {
    const to = freely(item, by);
    const unit = screen.height / DESIGN.height;
    const side = screen.width / 2 - (whole ? item.width / 2 : 0);
    return between(to.x, -side, side, item.x) && between(to.y, bottom * unit, top * unit, item.y) ? to : item.position;
  };

/** One item that follows the finger; the level judges its place on the way. One lifted finger ends every drag. */
export function carry(level: AutoLevel, item: Node, { step = freely, slack = 1, moved, lifted }: CarryRules): void {
  let path = 0;
  const lift = () => {
    level.isMoving = false;
    const tap = path < slack;
    path = 0;
    lifted?.(tap);
  };
  item.on('touch-start', () => {
    if (level.isEnd) return;
    level.isMoving = true;
    path = 0;
  });
  item.on('touch-move', ({ delta }: TouchEvent) => {
    if (!level.isMoving) return;
    path += Math.hypot(delta.x, delta.y);
    if (path <= slack) return;
    item.position = step(item, delta);
    if (moved?.()) lift();
  });
  item.on('touch-end', lift);
  item.on('touch-cancel', lift);
}

/** Whether two items' own rectangles meet, the second one grown by a factor. */
export const meets = (a: Node, b: Node, grown = 1): boolean =>
  Math.abs(a.x - b.x) < (a.width + b.width * grown) / 2 && Math.abs(a.y - b.y) < (a.height + b.height * grown) / 2;

/** Begs to be dragged and is never the answer: let go, it gets a cross and slides back. */
export function lure(level: AutoLevel, item: Node, step: (item: Node, by: Point) => Point): void {
  const { x, y } = item.position;
  swellWith(item, [item], () => !level.isEnd);
  carry(level, item, {
    step,
    lifted: (tap) => {
      if (level.isEnd) return;
      level.onBtn({ target: item }, 1);
      level.after(tap ? 0 : 0.5, () => item.run(moveTo(0.2, x, y)));
    },
  });
}
