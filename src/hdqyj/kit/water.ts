import { type Motion, Puppet, type PuppetClips } from '../../engine/puppet.ts';
import { type NodeData, use } from '../../engine/scene-data.ts';
import { bingdu } from '../bingdu.ts';
import { cascade } from '../cascade.ts';
import { falls } from '../falls.ts';
import { type Leg, liquid } from '../liquid.ts';
import { pool } from '../pool.ts';
import { updraft } from '../updraft.ts';
import type { Box, Spot } from './rock.ts';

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

/** It runs once the level pours it. */
export const stream = (name: string, kind: liquid['kind'], ...legs: Leg[]): NodeData =>
  flowing(name, [legs], { kind, full: [], pace: 5 });

/** A room's liquid; its surface can rise and sink, from 0 to 1. */
export const basin = (name: string, [left, bottom, right, top]: Box, part = 1, flow: Flow = {}): NodeData => ({
  ...flowing(name, [[['bottom', left, bottom, right, top]]]),
  parts: [use(pool, { courses: [[['bottom', left, bottom, right, top]]], part, ...flow })],
});

interface Cascade extends Pick<cascade, 'basins' | 'heights'> {
  kind?: liquid['kind'];
  gates: cascade['gates'];
}

/** Basins with ways from one to the other. */
export const falling = (name: string, { kind = 'water', ...works }: Cascade): NodeData => {
  const legs = works.gates.flatMap((gate) => gate.legs);
  return {
    ...flowing(name, [[...works.basins.map((basin): Leg => ['bottom', ...basin]), ...legs]]),
    parts: [use(cascade, { kind, ...works })],
  };
};

/** A column of falling water that can be opened and closed. */
export function fall(name: string, [left, bottom, right, top]: Box, isOpen = false, flow: Flow = {}): NodeData {
  const [half, height] = [(right - left) / 2, top - bottom];
  return {
    name,
    at: [(left + right) / 2, bottom],
    size: [right - left + 2 * EDGE, height],
    anchor: [0.5, 0],
    parts: [use(falls, { isOpen })],
    // It comes out of something: its upper end has no line.
    children: [flowing('water', [[['top', -half, EDGE, half, height + 2 * EDGE]]], { pace: 9, ...flow })],
  };
}

/** Rises once where heat meets water. */
export const steam = (at: Spot): NodeData => ({
  name: 'steam',
  at,
  hidden: true,
  parts: [use(Puppet, { clips: STEAM, first: 'rise' })],
  children: [-34, 4, 38].map((x, i) => ({
    name: `puff${i}`,
    at: [x, 0],
    size: [56 + 16 * (i % 2), 50 + 16 * (i % 2)],
    look: { draw: 'circle', fill: '#ffffff', stroke: '#a9c3d6', line: 4, seed: i },
  })),
});

const puff = (way: number): Motion => ({ y: [0, way], scaleX: [0.5, 1.4], scaleY: [0.5, 1.4], opacity: [1, 0.9, 0] });

const STEAM: PuppetClips = {
  rise: { seconds: 1.2, times: 1, parts: { puff0: puff(110), puff1: puff(150), puff2: puff(90) } },
};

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

/** Rising air. */
export const air = (name: string, [left, bottom, right, top]: Box): NodeData => ({
  name,
  at: [(left + right) / 2, bottom],
  size: [right - left, top - bottom],
  anchor: [0.5, 0],
  parts: [use(updraft)],
  children: Array.from({ length: 11 }, (_, i) => {
    const wide = 18 + 16 * ((i * 0.62) % 1);
    return {
      name: 'bubble',
      at: [(right - left - 30) * (((i * 0.38) % 1) - 0.5), ((top - bottom) * i) / 11],
      size: [wide, wide],
      look: { draw: 'circle', fill: '#f2fcff', stroke: '#7cc3df', line: 2.5 },
    };
  }),
});
