import type { Layer, Shape } from '../engine/look/shapes.ts';
import type { NodeData } from '../engine/scene-data.ts';
import { FindLevel } from './forms/find.ts';
import { findLevel, group, since, thing } from './forms/scene.ts';
import { room } from './forms/scenery.ts';

export class velto_kfw_level399 extends FindLevel {
  protected override readonly pause = 1.5;
  protected override readonly neverDone = true;
}

/** Seven stars in the shape of a ladle. */
const BEAR: [number, number][] = [
  [-95, -35],
  [-45, 15],
  [25, 25],
  [90, 50],
  [-65, -95],
  [-145, -81],
  [145, 95],
];
const round = (x: number, y: number, size: number, fill: string): Layer => ({
  look: { draw: 'circle', fill, stroke: null },
  size: [size, size],
  at: [x - 200, 160 - y],
});
/** He sniffs at the ground, and his tail is the handle; one star is his nose. */
const CUB: Shape = {
  draw: 'layers',
  pen: false,
  layers: [
    round(58, 176, 46, '#7a86cf'),
    round(128, 164, 50, '#7a86cf'),
    {
      look: {
        draw: 'path',
        view: [400, 320],
        d: 'M96 176Q140 116 220 104Q280 92 332 50Q356 40 364 60Q366 84 340 104Q356 140 350 186L356 258Q356 278 334 278H312Q296 278 296 260L288 212Q250 226 216 218L214 276Q214 296 194 296H174Q158 296 160 276L162 220Z',
        fill: '#7a86cf',
        stroke: null,
      },
      size: [400, 320],
    },
    round(96, 218, 122, '#7a86cf'),
    round(64, 244, 62, '#a9b3ea'),
    round(76, 208, 16, '#232a5c'),
    round(120, 222, 16, '#232a5c'),
  ],
};
const OTHERS: [number, number][] = [
  [-300, 320],
  [-180, 250],
  [-320, 150],
  [-90, 330],
  [300, 320],
  [320, 40],
  [-300, 20],
  [60, 325],
  [-230, -20],
];
const star = (name: string, at: [number, number], size: number): NodeData =>
  thing(name, at, { draw: 'picture', name: 'star', fill: '#fff3b8' }, size);

export default findLevel(
  velto_kfw_level399,
  {
    ask: '找到小熊。',
    hint: '它不在树林里，抬头看。',
    answer: '点天上那把七颗星连成的勺子，那就是小熊座。',
    praise: '隔壁大熊：臭小子，又跑那么高！',
  },
  [
    room(-410, { wall: '#dfe1f4' }),
    thing('pic', [0, -20], { draw: 'box', fill: ['#232a5c', '#56609f'] }, [700, 750]),
    ...OTHERS.map((at, i) => star(`star${i}`, at, 20 + (i % 3) * 6)),
    since(thing('cub', [115, 175], CUB, [400, 320])),
    group(
      'bear',
      [115, 175],
      [
        thing(
          'lines',
          [0, 0],
          {
            draw: 'line',
            line: 3,
            stroke: '#aab2e6',
            dash: [8, 10],
            points: [BEAR[6], BEAR[3], BEAR[2], BEAR[1], BEAR[0], BEAR[5], BEAR[4], BEAR[0]],
          },
          [400, 320],
        ),
        ...BEAR.map((at, i) => star(`one${i}`, at, 40)),
      ],
    ),
    thing('fox', [-180, -228], 'fox', 110),
    thing('ground', [0, -320], { draw: 'waves', fill: '#3f7d5a', height: 14 }, [694, 150]),
    ...[-270, -90, 110, 280].map((x, i) => thing(`tree${i}`, [x, -190], 'evergreen-tree', 190 + (i % 2) * 40)),
    thing('rabbit', [20, -320], 'rabbit', 90),
    thing('owl', [200, -310], 'owl', 90),
  ],
  'bear',
  [460, 350],
  { tick: [270, -50, 130] },
);
