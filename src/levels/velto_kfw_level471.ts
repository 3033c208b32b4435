import { CoveredCounter } from './forms/hidden-counts.ts';
import { counterLevel } from './forms/numbers.ts';
import { counter } from './forms/places.ts';
import { tap, thing, YELLOW } from './forms/scene.ts';

export class velto_kfw_level471 extends CoveredCounter {
  protected readonly answer = 10;
  protected override readonly opensByTap = true;
  protected override readonly aside = [460, 0] as const;
}

export default counterLevel(
  velto_kfw_level471,
  {
    ask: '帮忙数一数，有几根手指？',
    hint: '牌后面还伸着一只手。',
    answer: '把问号牌拖开，后面还藏着一只手，一共 10 根手指。加到 10，按“确定”。',
    praise: '十根手指凑齐，可以弹琴了。',
  },
  [
    thing('item', [-230, 110], 'raised-hand', 210, { click: tap('clickMusic') }),
    thing('other', [0, 110], { draw: 'layers', layers: [{ look: 'raised-hand', size: [210, 210], flip: true }] }, 210, {
      click: tap('clickMusic'),
    }),
    counter(24),
    thing(
      'question',
      [-230, 110],
      {
        draw: 'layers',
        layers: [
          { look: { draw: 'box', fill: YELLOW }, size: [230, 300] },
          { look: { draw: 'text', lines: ['?'], size: 150 }, size: [200, 200] },
        ],
      },
      [230, 300],
    ),
  ],
);
