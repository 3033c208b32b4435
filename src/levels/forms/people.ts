// People with a body, under the heads that there are pictures of.

import type { Layer } from '../../engine/look/shapes.ts';
import type { NodeData } from '../../engine/scene-data.ts';
import { type Spot, thing } from './scene.ts';

interface Clothes {
  shirt?: string;
  trousers?: string;
  skin?: string;
  /** Where the hands are, from the middle of the whole person, who is 100 high. */
  hands?: readonly [Spot, Spot];
  /** Where the shoes are. */
  feet?: readonly [Spot, Spot];
}

/** Somebody from head to shoes. */
export function person(
  name: string,
  at: Spot,
  head: string,
  high: number,
  {
    shirt = '#4f9ddb',
    trousers = '#5f6f7d',
    skin = '#ffc83d',
    hands = [
      [-21, -20],
      [21, -20],
    ],
    feet = [
      [-7, -47],
      [7, -47],
    ],
  }: Clothes = {},
): NodeData {
  const unit = high / 100;
  const size = [high * 1.3, high * 1.3] as const;
  const line = (stroke: string, wide: number, ...spots: Spot[]): Layer => ({
    look: { draw: 'line', points: spots.map(([x, y]) => [x * unit, y * unit]), stroke, line: wide * unit },
    size,
  });
  const sides = [-1, 1] as const;
  const layers: Layer[] = [
    ...sides.flatMap((side, i) => {
      const [x, y] = feet[i];
      return [line(trousers, 10, [side * 6, -22], [x, y + 4]), line('#3b2f2f', 7, [x, y], [x + side * 3, y])];
    }),
    ...sides.flatMap((side, i) => {
      const [x, y] = hands[i];
      return [
        line(skin, 7, [side * 13, -2], [x, y]),
        line(shirt, 9, [side * 12, -2], [side * 12 + (x - side * 12) * 0.5, -2 + (y + 2) * 0.5]),
      ];
    }),
    {
      look: { draw: 'box', fill: shirt, stroke: null, radius: 8 * unit },
      size: [32 * unit, 32 * unit],
      at: [0, -11 * unit],
    },
    { look: head, size: [48 * unit, 48 * unit], at: [0, 25 * unit] },
  ];
  return thing(name, at, { draw: 'layers', layers }, size);
}
