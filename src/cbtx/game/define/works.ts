import { BoxCollider } from '../../../engine/colliders.ts';
import { type NodeData, use } from '../../../engine/scene-data.ts';
import { Flicker } from '../Flicker.ts';
import { Plank } from '../Plank.ts';
import { PIPE, pipeAt } from './pipes.ts';
import type { Plan } from './plan.ts';

/** Boards that only lava opens. */
export const planks = (data: Plan): NodeData[] =>
  (data.planks ?? []).map((at) => ({
    name: 'plank',
    at,
    size: [72, 36],
    rotation: pipeAt(data, at) === 'upright' ? 0 : 90,
    look: 'own/cave-plank',
    parts: [use(BoxCollider, { width: 4 }), use(Plank)],
    children: [
      {
        name: 'flame',
        size: [48, 62],
        anchor: [0.5, 0.2],
        look: 'own/cave-flame',
        parts: [use(Flicker)],
        hidden: true,
      },
    ],
  }));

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
