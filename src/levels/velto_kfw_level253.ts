import type { Shape } from '../engine/look/shapes.ts';
import { OptionLevel } from './forms/options.ts';
import { cards, optionLevel, rows, since, tap, text, word } from './forms/scene.ts';
import { hills } from './forms/scenery.ts';

export class velto_kfw_level253 extends OptionLevel {
  rightId = 5;
  protected override readonly pause = 1.5;
}

/** Its hair is a cloud. */
const WIND: Shape = {
  draw: 'layers',
  layers: [
    { look: 'wind-face', size: [130, 130], at: [14, 0] },
    {
      look: {
        draw: 'layers',
        layers: [
          [4, 42, 66],
          [-14, 2, 70],
          [4, -38, 60],
        ].map(([x, y, wide]) => ({
          look: { draw: 'circle', fill: '#f3eef8', stroke: null },
          size: [wide, wide],
          at: [x, y],
        })),
      },
      size: [100, 150],
      at: [-38, 0],
    },
  ],
};

export default optionLevel(
  velto_kfw_level253,
  {
    ask: ['发现', word('btn5', '氧气', { click: tap('onBtn', 5) }), '以前，人们呼吸什么？'],
    hint: '没发现，不等于没有。',
    answer: '还是氧气！它就写在题目里，点它。',
    praise: '氧气：我低调了几十亿年。',
  },
  [
    hills(-400),
    ...cards(2, [
      ['greenBtn', 'evergreen-tree', 1, '树的味道'],
      ['btn2', WIND, 2, '西北风'],
      ['btn3', 'bubbles', 3, '泡泡'],
      ['btn4', 'face-without-mouth', 4, '憋着'],
    ]),
    since(...rows(4, 2, [370, 260]).map(([x, y], i) => text(`oxygen${i + 1}`, [x - 115, y + 75], 'O₂', 50))),
  ],
  { ring: true, tick: [0, 330] },
);
