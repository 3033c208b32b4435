import { BoxCollider, PolygonCollider } from '../../engine/colliders.ts';
import type { ComponentClass } from '../../engine/component.ts';
import { use } from '../../engine/scene-data.ts';
import type { Level } from './level.ts';
import { TILE } from './pipes.ts';
import { group, type LevelPrefab, level, rows, thing, type Words } from './scene.ts';

const THICK = 22;
const END = TILE / 2 + 3;
const corner = (x: number, y: number) => ({ x, y });

const BODIES = {
  bend: [
    corner(-THICK, -END),
    corner(THICK, -END),
    corner(THICK, -THICK),
    corner(END, -THICK),
    corner(END, THICK),
    corner(-THICK, THICK),
  ],
  straight: [corner(-THICK, -END), corner(THICK, -END), corner(THICK, END), corner(-THICK, END)],
};

/** A tap over the first tile, and a bathtub under the last one of the way. */
export function pipesLevel(
  type: ComponentClass<Level>,
  words: Words,
  columns: 3 | 4,
  kinds: readonly (keyof typeof BODIES)[],
  turns: readonly number[],
): LevelPrefab {
  const spots = rows(kinds.length, columns, [TILE, TILE], 40);
  const [first, end] = [spots[0], spots[columns === 3 ? 8 : 9]];
  return level(type, words, [
    thing('faucet', [first[0] - 34, first[1] + 135], 'own/faucet', 150, {
      parts: [use(BoxCollider, { width: 40, height: 30, offset: { x: 34, y: -50 } })],
    }),
    thing('bathtub', [end[0], end[1] - 140], 'bathtub', 150),
    group(
      'layout',
      [0, 0],
      kinds.map((kind, i) => ({
        ...thing(kind, spots[i], { draw: 'box', fill: '#f3e6cc', stroke: '#d9c6a0', line: 3, radius: 8 }, TILE),
        children: [
          thing('pic', [0, 0], { draw: 'box' }, TILE + 8, {
            rotation: turns[i],
            parts: [use(PolygonCollider, { shape: BODIES[kind] })],
          }),
        ],
      })),
    ),
  ]);
}
