import type { Point } from '../../engine/geometry.ts';
import type { Node } from '../../engine/node.ts';
import type { Box } from './Box.ts';
import { pType } from './define/GameDefine.ts';

/** How far around it an explosion reaches. */
export const SINGED = 80;
export const isBeside = ({ x, y }: Point, room: Node): boolean =>
  Math.abs(room.x - x) < room.width / 2 + SINGED && Math.abs(room.y - y) < room.height / 2 + SINGED;

export const isIn = ({ node }: Box, { x, y }: Point): boolean =>
  Math.abs(node.x - x) < node.width / 2 && Math.abs(node.y - y) < node.height / 2;

const within = (at: number, from: number, to: number) => Math.min(from, to) - 1 <= at && at <= Math.max(from, to) + 1;
export const isBetween = ({ x, y }: Point, from: Point, to: Point): boolean =>
  within(x, from.x, to.x) && within(y, from.y, to.y);

/** On this way it falls onto the umbrella of whoever is in there. */
export const runsOff = (box: Box, kind: pType, from: Point, to: Point): boolean =>
  box.haveUmbrella && kind === pType.冰 && to.y < from.y && isIn(box, to) && !isIn(box, from);
