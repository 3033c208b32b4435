import { BoxCollider } from '../../../engine/colliders.ts';
import { clamp, type Rect } from '../../../engine/geometry.ts';
import { Mask } from '../../../engine/mask.ts';
import { type NodeData, type PartData, use } from '../../../engine/scene-data.ts';
import { Dynamite } from '../Dynamite.ts';
import { Flicker } from '../Flicker.ts';
import { Glass } from '../Glass.ts';
import { Ice } from '../Ice.ts';
import { Plank } from '../Plank.ts';
import { isBeside } from '../places.ts';
import { Swelling } from '../Swelling.ts';
import { Ticklish } from '../Ticklish.ts';
import type { Spot } from './board.ts';
import { pType } from './GameDefine.ts';
import { isUpright, PIPE } from './pipes.ts';
import type { BoxData, Plan } from './plan.ts';

type Lay = (at: Spot, rotation: number) => NodeData;

/** A thing with a picture of its name. */
const thing =
  (name: string, size: Spot, part: PartData, children: NodeData[] = []): Lay =>
  (at, rotation) => ({
    name,
    at,
    size,
    rotation,
    look: `own/cave-${name}`,
    parts: [use(BoxCollider, { width: 4 }), part, use(Ticklish)],
    children,
  });

const FLAME: NodeData = {
  name: 'flame',
  size: [48, 62],
  anchor: [0.5, 0.2],
  look: 'own/cave-flame',
  parts: [use(Flicker)],
  hidden: true,
};

const drop = (x: number): NodeData => ({
  name: 'drop',
  at: [x, -20],
  size: [9, 14],
  look: { draw: 'circle', fill: '#a6e3ff', stroke: null },
});

const ice: Lay = (at) => ({
  name: 'ice',
  at,
  size: [40, 40],
  parts: [use(BoxCollider, { width: 40 }), use(Ice), use(Ticklish)],
  children: [
    { name: 'drops', hidden: true, children: [-12, 10, 0, -8, 12].map(drop) },
    { name: 'block', size: [68, 50], look: 'own/cave-ice' },
  ],
});

const SMALL: Spot = [66, 46];
const SPONGE = { by: pType.冰, spoiltBy: pType.火, swollen: 'own/cave-sponge-full' };
const CORN = { by: pType.火, swollen: 'own/cave-corn-full' };
const BALLOON = { by: pType.毒, spoiltBy: pType.火, swollen: 'own/cave-balloon-full' };

/** All that can lie in a pipe, as boards name it. */
const THINGS = {
  /** Burn when lava comes or something beside them explodes. */
  planks: thing('plank', [72, 36], use(Plank), [FLAME]),
  /** Burns like a plank, and blows up whoever is in a room beside it. */
  dynamite: thing('dynamite', [84, 66], use(Dynamite), [FLAME]),
  /** Breaks when a stone falls on it or something beside it explodes. */
  glass: thing('glass', [80, 38], use(Glass)),
  /** Let everything by until water comes and they swell; lava burns dry ones. */
  sponges: thing('sponge', SMALL, use(Swelling, SPONGE)),
  /** Melts like planks burn, and when a fire is lit in a room beside it; then it runs down as water. */
  ice,
  /** Lets everything by until lava comes and it pops. */
  corn: thing('corn', SMALL, use(Swelling, CORN)),
  /** Let everything by until gas blows them up; lava bursts limp ones. */
  balloons: thing('balloon', SMALL, use(Swelling, BALLOON)),
};

export type Things = { [Name in keyof typeof THINGS]?: Spot[] };

export const things = (data: Plan): NodeData[] =>
  (Object.keys(THINGS) as (keyof Things)[]).flatMap((name) =>
    (data[name] ?? []).map((at) => THINGS[name](at, isUpright(data, at) ? 0 : 90)),
  );

/** In the rock between a room and what lies beside it: the warmth of a fire gets through there, or a bang. */
function thinWalls(data: Plan): NodeData[] {
  const hasGas = Object.values(data.boxes).some(({ holds }) => holds === pType.毒);
  const near = ({ at: [x, y], size: [w, h] }: BoxData, [toX, toY]: Spot, name: string): NodeData[] => {
    if (!isBeside({ x: toX, y: toY }, { x, y, width: w, height: h })) return [];
    const wall: Spot = [clamp(toX, x - w / 2, x + w / 2), clamp(toY, y - h / 2, y + h / 2)];
    const [dx, dy] = [toX - wall[0], toY - wall[1]];
    const rotation = (Math.atan2(-dy, dx) * 180) / Math.PI;
    return [{ name, at: [wall[0] + dx * 0.4, wall[1] + dy * 0.4], size: [40, 40], rotation, look: `own/cave-${name}` }];
  };
  return Object.values(data.boxes).flatMap((room) => {
    if (!room.fire) return [];
    const isDark = !room.fire.startsWith('lit');
    const shaken = hasGas ? [...(data.planks ?? []), ...(data.glass ?? []), ...(data.dynamite ?? [])] : [];
    const warmed = isDark ? (data.ice ?? []) : [];
    return [...shaken.flatMap((at) => near(room, at, 'rift')), ...warmed.flatMap((at) => near(room, at, 'heat'))];
  });
}

/** In the rock around dynamite: so far it reaches. */
export function cracks(data: Plan, { left, right, bottom, top }: Rect): NodeData {
  const middle = (bottom + top) / 2;
  return {
    name: 'Cracks_Cus',
    at: [0, middle],
    size: [right - left, top - bottom],
    parts: [use(Mask)],
    children: [
      ...(data.dynamite ?? []).map(
        (at): NodeData => ({ name: 'cracks', at, size: [235, 235], look: 'own/cave-cracks' }),
      ),
      ...thinWalls(data),
    ].map((one) => ({ ...one, at: [one.at?.[0] ?? 0, (one.at?.[1] ?? 0) - middle] })),
  };
}

const RAIL = 20;

/** The rails of an upright pipe where it leads over a level one. */
export const bridges = (data: Plan): NodeData[] =>
  (data.bridges ?? []).map((at) => ({
    name: 'bridge',
    at,
    size: [PIPE + 2 * RAIL, PIPE + 40],
    look: {
      draw: 'layers',
      layers: [-1, 1].map((side) => ({
        look: { draw: 'box', fill: ['#f2d9a8', '#b98a55'], radius: 6, line: 4 } as const,
        at: [(side * (PIPE + RAIL)) / 2, 0] as const,
        size: [RAIL, PIPE + 40] as const,
      })),
    },
  }));
