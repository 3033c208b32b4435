import type { NodeData } from '../../../../engine/scene-data.ts';
import { hidden, level, text, thing } from '../../../../levels/forms/scene.ts';
import { velto_kfw_level285 } from '../../../../levels/velto_kfw_level285.ts';

const number = (name: string, x: number, words: string): NodeData => text(name, [x, 80], words, 92);
const sign = (name: string, x: number, points: readonly (readonly [number, number])[][]): NodeData =>
  thing(
    name,
    [x, 80],
    {
      draw: 'layers',
      layers: points.map((line) => ({ look: { draw: 'line', line: 9, points: line }, size: [76, 130] })),
    },
    [76, 130],
  );
const plus = (i: number, x: number): NodeData[] => [
  sign(`plus${i}`, x, [
    [
      [-26, -8],
      [26, -8],
    ],
    [
      [4, 32],
      [4, -44],
    ],
  ]),
  hidden(
    sign(`stroke${i}`, x, [
      [
        [4, 32],
        [-26, -8],
      ],
    ]),
  ),
];

export default level(
  velto_kfw_level285,
  {
    ask: '只添一笔，让等式成立！',
    hint: '加号差一笔，是几？',
    answer: '在加号左上角添一笔，“+”就成了“4”：545 + 5 = 550。',
    praise: '加号：原来我也是个数。',
  },
  [
    number('five1', -304, '5'),
    ...plus(1, -229),
    number('five2', -154, '5'),
    ...plus(2, -79),
    number('five3', -4, '5'),
    sign('equals', 71, [
      [
        [-26, 10],
        [26, 10],
      ],
      [
        [-26, -18],
        [26, -18],
      ],
    ]),
    number('sum', 216, '550'),
  ],
  { tick: [0, -120] },
);
