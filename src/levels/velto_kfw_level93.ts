import type { Shape } from '../engine/look/shapes.ts';
import { OptionLevel } from './forms/options.ts';
import { cards, optionLevel, tap, word } from './forms/scene.ts';

export class velto_kfw_level93 extends OptionLevel {
  rightId = 9;
}

/** Bare rock, straight up, and a pine on it. */
const SHEER: Shape = {
  draw: 'layers',
  layers: [
    {
      look: {
        draw: 'path',
        view: [100, 100],
        fill: '#c9c2b8',
        line: 4,
        d: 'M4 96L22 44L32 40L40 62L50 14L62 8L72 30L76 58L86 54L97 96Z',
      },
      size: [150, 150],
    },
    {
      look: {
        draw: 'path',
        view: [100, 100],
        fill: null,
        line: 3,
        stroke: '#8f877b',
        d: 'M56 24L52 90M66 34L68 88M26 56L24 88M86 66L88 90',
      },
      size: [150, 150],
    },
    { look: 'evergreen-tree', size: [44, 44], at: [14, 74] },
    { look: 'evergreen-tree', size: [36, 36], at: [-34, 22] },
  ],
};

export default optionLevel(
  velto_kfw_level93,
  {
    ask: ['发现', word('btn9', '珠穆朗玛峰', { click: tap('onBtn', 9) }), '前，哪座山最高？'],
    hint: '没被发现，它就不在吗？',
    answer: '还是珠穆朗玛峰，没人看见也一样高。点题目里的这几个字。',
    praise: '珠峰：我一直都在，只是没人加我好友。',
  },
  cards(
    2,
    [
      ['btn1', 'snow-capped-mountain', 1, '乔戈里峰'],
      ['btn2', 'mount-fuji', 2, '富士山'],
      ['btn3', 'sunrise-over-mountains', 3, '泰山'],
      ['btn4', 'volcano', 4, '火焰山'],
      ['btn5', SHEER, 5, '华山'],
      ['btn6', 'national-park', 6, '黄山'],
    ],
    {},
    -60,
  ),
  { ring: true },
);
