import type { Layer } from '../engine/look/shapes.ts';
import { counterLevel } from './forms/numbers.ts';
import { tap, text, thing } from './forms/scene.ts';
import { SnailNumber } from './sets/snail.ts';

export class velto_kfw_level108 extends SnailNumber {
  answer = 5;
}

const stone = (i: number): Layer => ({
  look: { draw: 'box', radius: 14, fill: '#cbb89c', line: 3, seed: i },
  size: [92, 44],
  at: [i % 2 ? 318 : -318, 200 - Math.floor(i / 2) * 50],
});

export default counterLevel(
  velto_kfw_level108,
  {
    ask: '井深 7 米。蜗牛白天爬 3 米，\n晚上滑下 2 米，第几天爬出井？',
    hint: '爬出去了，还会滑吗？',
    answer: '前四天爬到 4 米。第五天再爬 3 米，正好出井，不滑了。加到 5，按“确定”。',
    praise: '蜗牛：知道为什么带着房子出门了吧。',
  },
  [
    thing(
      'well',
      [0, 130],
      {
        draw: 'layers',
        layers: [
          { look: { draw: 'box', radius: 6, fill: '#6d5a52' }, size: [560, 430], at: [0, -5] },
          ...Array.from({ length: 18 }, (_, i) => stone(i)),
          { look: { draw: 'waves', fill: '#a98c66', height: 5 }, size: [546, 50], at: [0, -190] },
        ],
      },
      [720, 460],
    ),
    text('depth', [0, 210], '7 米', 76, { text: { text: '7 米', size: 76, color: '#fff6dc' } }),
    thing('snail', [-28, -6], 'snail', 130, { click: tap('playWrongAction') }),
  ],
);
