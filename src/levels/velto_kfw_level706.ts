import type { Layer } from '../engine/look/shapes.ts';
import type { NodeData } from '../engine/scene-data.ts';
import { counterLevel } from './forms/numbers.ts';
import { INK, tap, thing, YELLOW } from './forms/scene.ts';
import { LidCount } from './sets/lid.ts';

export class velto_kfw_level706 extends LidCount {
  protected readonly answer = 12;
}

const PIPS = [
  [],
  [],
  [],
  [
    [-1, 1],
    [0, 0],
    [1, -1],
  ],
  [
    [-1, 1],
    [1, 1],
    [-1, -1],
    [1, -1],
  ],
  [
    [-1, 1],
    [1, 1],
    [0, 0],
    [-1, -1],
    [1, -1],
  ],
];

const die = (points: number, x: number, y: number, rotation: number): NodeData =>
  thing(
    `die${points}`,
    [x, y],
    {
      draw: 'layers',
      layers: [
        { look: { draw: 'box', radius: 22 }, size: [100, 100] },
        ...PIPS[points].map(
          ([right, up]): Layer => ({
            look: { draw: 'circle', fill: INK, stroke: null },
            size: [20, 20],
            at: [right * 25, up * 25],
          }),
        ),
      ],
    },
    100,
    { rotation, click: tap('clickMusic') },
  );

export default counterLevel(
  velto_kfw_level706,
  {
    ask: '骰盅下面一共有几点？',
    hint: '没人说不许掀开。',
    answer: '12点：把骰盅拖开，看着数：3、4、5。',
    praise: '偷看一眼，胜过算命十年。',
  },
  [
    thing('table', [0, -40], { draw: 'circle', fill: '#b7e4c7' }, [640, 200]),
    die(3, -62, 20, -8),
    die(4, 62, 20, 6),
    die(5, 0, -66, 3),
    thing(
      'question',
      [0, 46],
      {
        draw: 'layers',
        layers: [
          {
            look: { draw: 'path', view: [300, 330], d: 'M62 12L238 12L290 318L10 318Z', fill: '#a8643c' },
            size: [330, 360],
          },
          {
            look: { draw: 'path', view: [300, 330], d: 'M24 236L276 236L284 284L16 284Z', fill: YELLOW },
            size: [330, 360],
          },
        ],
      },
      [330, 360],
    ),
  ],
);
