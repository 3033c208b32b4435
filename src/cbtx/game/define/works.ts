import { BoxCollider } from '../../../engine/colliders.ts';
import { type NodeData, use } from '../../../engine/scene-data.ts';
import { Dynamite } from '../Dynamite.ts';
import { Flicker } from '../Flicker.ts';
import { Ice } from '../Ice.ts';
import { Plank } from '../Plank.ts';
import type { Slot } from '../Slot.ts';
import { Sponge } from '../Sponge.ts';
import type { Spot } from './board.ts';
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
  parts: [use(BoxCollider, { width: 40 }), use(Ice)],
  children: [
    { name: 'drops', hidden: true, children: [-12, 10, 0, -8, 12].map(drop) },
    { name: 'block', size: [68, 50], look: 'own/cave-ice' },
  ],
});

/** What lies in pipes: things that burn, things that swell. */
export function obstacles(data: Plan): NodeData[] {
  const lay = (name: string, size: Spot, kind: typeof Slot, spots: Spot[] = []) =>
    spots.map((at) => ({
      name,
      at,
      size,
      rotation: pipeAt(data, at) === 'upright' ? 0 : 90,
      look: `own/cave-${name}`,
      parts: [use(BoxCollider, { width: 4 }), use(kind)],
      children: [FLAME],
    }));
  return [
    ...lay('plank', [72, 36], Plank, data.planks),
    ...lay('dynamite', [84, 66], Dynamite, data.dynamite),
    ...lay('sponge', [46, 34], Sponge, data.sponges),
    ...(data.ice ?? []).map(ice),
  ];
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
