import { face, person } from './forms/people.ts';
import { floor } from './forms/places.ts';
import { WearLevel } from './forms/rub.ts';
import { level, since, tap, thing } from './forms/scene.ts';
import { bricks } from './forms/scenery.ts';

export class velto_kfw_level823 extends WearLevel {
  protected readonly wear = 8;
}

const spots: readonly (readonly [number, number, number])[] = [
  [-80, 20, 90],
  [10, -10, 130],
  [100, 20, 80],
  [-10, 50, 60],
];

export default level(
  velto_kfw_level823,
  {
    ask: '帮擦鞋的小哥把皮鞋擦干净。',
    hint: '刷子掉毛了，用手也行。',
    answer: '用手指在鞋上的泥点来回擦，擦到锃亮。',
    praise: '亮得能当镜子，收您两块。',
  },
  [
    bricks(-180),
    floor(-180, '#e4dfe6'),
    person('boy', [-125, 110], 'boy', 560, {
      mood: 'sad',
      glad: [
        [-26, 14],
        [21, -20],
      ],
    }),
    thing('stool', [0, -160], { draw: 'box', fill: '#8b5a2b', radius: 16 }, [560, 60]),
    thing('shoe', [0, 3], 'own/leather-shoe', [420, 289], {
      children: [
        thing(
          'point',
          [25, -50],
          {
            draw: 'layers',
            layers: spots.map(([x, y, size]) => ({
              look: { draw: 'circle', fill: '#c9a26b', stroke: null },
              size: [size, size * 0.7],
              at: [x, y],
            })),
          },
          [290, 170],
        ),
      ],
    }),
    since(
      thing('mirrored', [20, -42], face('boy', 104, 'delighted'), 104, { opacity: 130, scale: [-1, 1] }),
      thing('shine', [135, 40], 'sparkles', 110),
    ),
    thing('item1', [0, -320], 'broom', 150, { click: tap('onBtn', 1) }),
  ],
  { tick: [250, 190] },
);
