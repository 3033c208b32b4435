import { part } from '../../../engine/bindings.ts';
import { type NodeData, use } from '../../../engine/scene-data.ts';
import { Box } from '../Box.ts';
import { RADIUS, Stone } from '../Stone.ts';
import { Ticklish } from '../Ticklish.ts';
import type { Spot } from './board.ts';
import { legs, PIPE, route } from './pipes.ts';
import type { Plan } from './plan.ts';
import type { Hole } from './rock.ts';

const FLOOR = 8;

/** Where a stone ends when all pins are gone: on the floor of a room, or where its pipe does. */
function fall(data: Plan, [x, y]: Spot): { bottom: number; room?: string } {
  const end = data.pipes
    .flatMap((pipe) => legs(route(data, pipe)))
    .filter(([a, b]) => a[0] === x && b[0] === x)
    .map(([a, b]) => [Math.max(a[1], b[1]), Math.min(a[1], b[1])])
    .sort((a, b) => b[0] - a[0])
    .reduce((low, [top, bottom]) => (top < low ? low : Math.min(low, bottom)), y);
  const [room] = Object.entries(data.boxes)
    .map(([name, { at, size, holds }]) => ({ name, at, size, holds, top: at[1] + size[1] / 2 }))
    .filter(({ at, size, holds, top }) => !holds && Math.abs(x - at[0]) < size[0] / 2 && top < y && top > end)
    .sort((a, b) => b.top - a.top);
  if (!room) return { bottom: end - PIPE / 2 + RADIUS };
  return { bottom: room.at[1] - room.size[1] / 2 + FLOOR + RADIUS, room: room.name };
}

/** As wide as what falls through them. */
export const shafts = (data: Plan): Hole[] =>
  Object.values(data.stones ?? {}).map(([x, y]) => {
    const { bottom, room } = fall(data, [x, y]);
    const top = y + RADIUS + 1;
    const low = room ? data.boxes[room].at[1] : bottom - RADIUS;
    return { at: [x, (top + low) / 2], size: [2 * RADIUS + 2, top - low], radius: 18 };
  });

const puff = (x: number, size: number) => ({
  look: { draw: 'circle', fill: '#e9dfd2', line: 3 } as const,
  at: [x, size / 2 - 16] as const,
  size: [size, size] as const,
});

export const stones = (data: Plan): NodeData[] =>
  Object.entries(data.stones ?? {}).map(([name, at]) => {
    const { bottom, room } = fall(data, at);
    return {
      name,
      at,
      size: [2 * RADIUS, 2 * RADIUS],
      look: 'own/cave-boulder',
      parts: [use(Stone, { bottom, room: room ? part(Box, room) : null }), use(Ticklish)],
      children: [
        {
          name: 'dust',
          at: [0, -RADIUS],
          size: [130, 32],
          look: { draw: 'layers', layers: [puff(-50, 18), puff(-34, 28), puff(34, 28), puff(50, 18)] },
          hidden: true,
        },
      ],
    };
  });
