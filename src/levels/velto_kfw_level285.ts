import { node, nodes } from '../engine/bindings.ts';
import { distance } from '../engine/geometry.ts';
import { fixed, grab } from '../engine/grab.ts';
import type { NodeData } from '../engine/scene-data.ts';
import { group, hidden, level, text, thing } from './forms/scene.ts';
import { TouchLevel } from './forms/touch.ts';

/** One stroke makes a 4 of a plus, or says that the sums differ. */
export class velto_kfw_level285 extends TouchLevel {
  paper = node();
  signs = [node('plus1'), node('plus2'), node('equals')];
  strokes = nodes('stroke');

  override onLoad(): void {
    grab(this.paper, {
      live: () => this.only1,
      step: fixed,
      let: ({ tap, start, end }) => {
        const middle = this.node.toLocal({ x: (start.x + end.x) / 2, y: (start.y + end.y) / 2 });
        const over = this.signs.findIndex((sign) => distance(sign, middle) < 70);
        if (tap || over < 0) {
          this.onBtn(this.node);
          return;
        }
        this.strokes[over].active = true;
        this.playRightAction();
      },
    });
  }
}

const number = (i: number, x: number, words: string): NodeData => text(`number${i}`, [x, 80], words, 92);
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
    answer: '在加号左上角斜着划一笔，“+”就成了“4”：545 + 5 = 550。',
    praise: '判卷老师愣了三秒，给了满分。',
  },
  [
    thing('exam', [0, 85], { draw: 'box', radius: 6 }, [724, 400]),
    text('heading', [0, 220], '小测验', 44),
    number(1, -304, '5'),
    ...plus(1, -229),
    number(2, -154, '5'),
    ...plus(2, -79),
    number(3, -4, '5'),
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
    hidden(
      sign('stroke3', 71, [
        [
          [20, 40],
          [-20, -48],
        ],
      ]),
    ),
    number(4, 216, '550'),
    group('paper', [0, 80], [], { size: [750, 300] }),
  ],
  { tick: [0, -190] },
);
