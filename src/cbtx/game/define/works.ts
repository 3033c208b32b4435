import { BoxCollider } from '../../../engine/colliders.ts';
import type { Rect } from '../../../engine/geometry.ts';
import { Mask } from '../../../engine/mask.ts';
import { type NodeData, use } from '../../../engine/scene-data.ts';
import { Dynamite } from '../Dynamite.ts';
import { Flicker } from '../Flicker.ts';
import { Glass } from '../Glass.ts';
import { Ice } from '../Ice.ts';
import { Plank } from '../Plank.ts';
import type { Slot } from '../Slot.ts';
import { Swelling } from '../Swelling.ts';
import { Ticklish } from '../Ticklish.ts';
import type { Spot } from './board.ts';
import { pType } from './GameDefine.ts';
import { PIPE, pipeAt } from './pipes.ts';
import type { Plan } from './plan.ts';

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

const ice = (at: Spot): NodeData => ({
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

/** What lies in pipes: things that burn, break or swell. */
export function obstacles(data: Plan): NodeData[] {
  const lay = <T extends Slot>(name: string, size: Spot, spots: Spot[] = [], kind: new () => T, own?: Partial<T>) =>
    spots.map((at) => ({
      name,
      at,
      size,
      rotation: pipeAt(data, at) === 'upright' ? 0 : 90,
      look: `own/cave-${name}`,
      parts: [use(BoxCollider, { width: 4 }), use(kind, own), use(Ticklish)],
      children: [FLAME],
    }));
  return [
    ...(data.ice ?? []).map(ice),
    ...lay('plank', [72, 36], data.planks, Plank),
    ...lay('dynamite', [84, 66], data.dynamite, Dynamite),
    ...lay('glass', [76, 32], data.glass, Glass),
    ...lay('sponge', SMALL, data.sponges, Swelling, {
      by: pType.冰,
      spoiltBy: pType.火,
      swollen: 'own/cave-sponge-full',
    }),
    ...lay('corn', SMALL, data.corn, Swelling, { by: pType.火, swollen: 'own/cave-corn-full' }),
    ...lay('balloon', SMALL, data.balloons, Swelling, {
      by: pType.毒,
      spoiltBy: pType.火,
      swollen: 'own/cave-balloon-full',
    }),
  ];
}

/** In the rock around dynamite: so far it reaches. */
export function cracks(data: Plan, { left, right, bottom, top }: Rect): NodeData {
  const middle = (bottom + top) / 2;
  return {
    name: 'Cracks_Cus',
    at: [0, middle],
    size: [right - left, top - bottom],
    parts: [use(Mask)],
    children: (data.dynamite ?? []).map(([x, y]) => ({
      name: 'cracks',
      at: [x, y - middle],
      size: [235, 235],
      look: 'own/cave-cracks',
    })),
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
