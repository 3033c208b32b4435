import { type NodeData, use } from '../../engine/scene-data.ts';
import { bingdu } from '../bingdu.ts';
import { falls } from '../falls.ts';
import { type Leg, liquid } from '../liquid.ts';
import { pool } from '../pool.ts';
import type { Box } from './rock.ts';

/** Room for the line around a liquid. */
const EDGE = 5;

type Flow = Partial<Pick<liquid, 'kind' | 'full' | 'pace'>>;

/** A liquid with its courses, told in the space of the level. */
export function flowing(name: string, courses: readonly (readonly Leg[])[], flow: Flow = {}): NodeData {
  const legs = courses.flat();
  const left = Math.min(...legs.map((leg) => leg[1])) - EDGE;
  const bottom = Math.min(...legs.map((leg) => leg[2])) - EDGE;
  const width = Math.max(...legs.map((leg) => leg[3])) + EDGE - left;
  const height = Math.max(...legs.map((leg) => leg[4])) + EDGE - bottom;
  return {
    name,
    size: [width, height],
    anchor: [-left / width, -bottom / height],
    parts: [use(liquid, { courses, ...flow })],
  };
}

/** A room's liquid; its surface can rise and sink, from 0 to 1. */
export const basin = (name: string, [left, bottom, right, top]: Box, part = 1, flow: Flow = {}): NodeData => ({
  ...flowing(name, [[['bottom', left, bottom, right, top]]]),
  parts: [use(pool, { courses: [[['bottom', left, bottom, right, top]]], part, ...flow })],
});

/** A column of falling water that can be opened and closed. */
export function fall(name: string, [left, bottom, right, top]: Box, isOpen = false): NodeData {
  const [half, height] = [(right - left) / 2, top - bottom];
  return {
    name,
    at: [(left + right) / 2, bottom],
    size: [right - left + 2 * EDGE, height],
    anchor: [0.5, 0],
    parts: [use(falls, { isOpen })],
    children: [flowing('water', [[['top', -half, EDGE, half, height]]], { pace: 9 })],
  };
}

/** Bubbles over poison. */
export const bubbles = (name: string, [left, bottom, right, top]: Box, hidden = true): NodeData => ({
  name,
  at: [(left + right) / 2, (bottom + top) / 2],
  size: [right - left - 50, top - bottom - 50],
  hidden,
  parts: [use(bingdu, { density: 2 })],
  children: [
    { name: 'bubble', size: [20, 20], look: { draw: 'circle', fill: '#d7ef8f', stroke: '#5d8a2c', line: 2.5 } },
  ],
});
