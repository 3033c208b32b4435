import type { Point } from '../../engine/geometry.ts';
import type { Node } from '../../engine/node.ts';

/** How far around it an explosion reaches. */
export const SINGED = 80;
export const isBeside = ({ x, y }: Point, room: Pick<Node, 'x' | 'y' | 'width' | 'height'>): boolean =>
  Math.abs(room.x - x) < room.width / 2 + SINGED && Math.abs(room.y - y) < room.height / 2 + SINGED;

export const isIn = (room: Node, { x, y }: Point): boolean =>
  Math.abs(room.x - x) < room.width / 2 && Math.abs(room.y - y) < room.height / 2;

const within = (at: number, from: number, to: number) => Math.min(from, to) - 1 <= at && at <= Math.max(from, to) + 1;
export const isBetween = ({ x, y }: Point, from: Point, to: Point): boolean =>
  within(x, from.x, to.x) && within(y, from.y, to.y);
