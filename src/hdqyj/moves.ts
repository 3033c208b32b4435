import { type Action, moveTo, scaleTo } from '../engine/actions.ts';
import type { Point } from '../engine/geometry.ts';

export const to = ({ x, y }: Point, seconds: number): Action => moveTo(seconds, x, y);
export const turn = (scaleX: 1 | -1): Action => scaleTo(0.1, scaleX, 1);
