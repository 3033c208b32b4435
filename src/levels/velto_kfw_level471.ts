import { moveByX } from '../engine/actions.ts';
import { node } from '../engine/bindings.ts';
import { counterLevel } from './forms/numbers.ts';
import { person } from './forms/people.ts';
import { counter } from './forms/places.ts';
import { since, tap, text, thing, YELLOW } from './forms/scene.ts';
import { bricks } from './forms/scenery.ts';
import { CoveredCount } from './sets/cover.ts';

export class velto_kfw_level471 extends CoveredCount {
  answer = 10;
  private readonly owner = node();

  /** The head stays between the hands. */
  protected override right(): void {
    super.right();
    if (!this.isTouch) this.owner.run(moveByX(0.3, 90));
  }
}

const CUFF = thing('scenery', [0, -74], { draw: 'box', fill: '#4f9ddb', radius: 12 }, [112, 44]);

export default counterLevel(
  velto_kfw_level471,
  {
    ask: '帮忙数一下有多少手指？',
    hint: '问号牌挡住了什么？',
    answer: '把问号牌拖开，后面还藏着一只手，一共 10 根手指。加到 10，按“确定”。',
    praise: '十根手指凑齐，可以弹琴了。',
  },
  [
    person('owner', [10, 176], 'boy', 440, {
      hopes: true,
      hands: [
        [-9, -30],
        [9, -30],
      ],
    }),
    thing('item', [-95, 110], 'raised-hand', 190, { click: tap('clickMusic'), children: [CUFF] }),
    thing(
      'hand',
      [108, 110],
      { draw: 'layers', layers: [{ look: 'raised-hand', size: [190, 190], flip: true }] },
      190,
      { click: tap('clickMusic'), children: [CUFF] },
    ),
    bricks(24, '#f6e4d6'),
    counter(24),
    thing(
      'question',
      [-95, 110],
      {
        draw: 'layers',
        layers: [
          { look: { draw: 'box', fill: YELLOW }, size: [210, 290] },
          { look: { draw: 'text', lines: ['?'], size: 150 }, size: [200, 200] },
        ],
      },
      [210, 290],
    ),
    since(text('sum', [0, -65], '5 + 5 = 10', 50)),
  ],
);
