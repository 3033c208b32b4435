import { node } from '../engine/bindings.ts';
import type { Point } from '../engine/geometry.ts';
import type { Node } from '../engine/node.ts';
import { answers, level, tap, text, thing } from './forms/scene.ts';
import { MeetingLevel } from './sets/meeting.ts';

export class velto_kfw_level516 extends MeetingLevel {
  item2 = node('item2');

  protected override missed(item: Node, home: Point, tap: boolean): void {
    super.missed(item, home, tap);
    if (tap) this.onBtn({ target: this.item2 }, 2);
  }
}

export default level(
  velto_kfw_level516,
  {
    ask: [
      '钱包一般用来装',
      {
        name: 'place',
        size: [130, 60],
        look: { draw: 'path', view: [130, 60], d: 'M5 56H125', fill: null },
      },
    ],
    hint: '选项不止能点。',
    answer: '把字母“B”拖到横线上。',
    praise: '低调，低调，这个包只是看起来贵。',
  },
  [
    thing('pic', [0, 190], 'purse', 270, { click: tap('clickMusic') }),
    ...answers(
      2,
      [
        ['item1', 'A. 钱', 1],
        ['item2', '　. 房卡', 1],
        ['item3', 'C. 信用卡', 1],
        ['item4', 'D. 硬币', 1],
      ],
      -170,
    ),
    { name: 'piece', at: [94, -95], size: [70, 90], children: [text('label', [0, 0], 'B', 50)] },
  ],
  { askY: 420 },
);
