import type { ComponentClass } from '../../engine/component.ts';
import { GREEN, INK, RED, YELLOW } from '../../engine/look/shapes.ts';
import type { FrogLevel } from './frog.ts';
import { key, type LevelPrefab, level, tap, thing, type Words } from './scene.ts';

const GROUND = -190;

/** The frog, the tree, and the bar with its button. `foot`: what grows or shrinks stands on its lower end. */
export function frogLevel(type: ComponentClass<FrogLevel>, words: Words, foot?: 'energy' | 'tree'): LevelPrefab {
  const { energyArr } = new type();
  const [empty, low, middle, full] = energyArr;
  const height = full - empty + 20;
  const part = (from: number, to: number, fill: string) => ({
    look: { draw: 'box' as const, fill, radius: 4, line: 4 },
    size: [46, to - from + 10] as const,
    at: [0, (from + to) / 2 - (empty + full) / 2] as const,
  });
  const onFoot = (name: string) => (foot === name ? { anchor: [0.5, 0] as const } : {});
  return level(type, words, [
    thing('ground', [0, GROUND - 30], { draw: 'box', fill: GREEN, radius: 6 }, [1400, 60]),
    thing('tree', [190, GROUND + (foot === 'tree' ? -14 : 186)], 'deciduous-tree', 400, {
      ...onFoot('tree'),
      click: tap('clickMusic'),
    }),
    thing('frog', [-40, GROUND + 62], 'frog', 130),
    thing(
      'energy',
      [-290, 20 - (foot === 'energy' ? height / 2 : 0)],
      { draw: 'layers', layers: [part(empty, low, GREEN), part(low, middle, YELLOW), part(middle, full, RED)] },
      [70, height],
      {
        ...onFoot('energy'),
        children: [
          thing(
            'point',
            [0, empty],
            {
              draw: 'polygon',
              points: [
                [4, 0],
                [40, 20],
                [40, -20],
              ],
              fill: INK,
            },
            [90, 50],
          ),
        ],
      },
    ),
    key('holdBtn', [0, -330], '蓄力', null, [280, 116], YELLOW),
  ]);
}
