import { node } from '../engine/bindings.ts';
import type { Node } from '../engine/node.ts';
import { answers, level, since, text } from './forms/scene.ts';
import { thermometer, WarmLevel } from './sets/thermometer.ts';

export class velto_kfw_level335 extends WarmLevel {
  bookNode = node('thermometer');
  protected readonly most = 180;
  protected readonly seconds = 3;
  protected override readonly pause = 1.5;

  protected get glass(): Node {
    return this.bookNode;
  }
}

export default level(
  velto_kfw_level335,
  {
    ask: '你现在体温是多少？',
    hint: '没量过，怎么会知道？',
    answer: '四个都别选。手指按住体温计，等红线升到顶再松手，体温就量好了。',
    praise: '体温正常，智商有点发烧。',
  },
  [
    thermometer([0, 150], 180),
    since(text('reading', [-190, 190], '36.5°C', 60)),
    ...answers(
      2,
      [
        ['item1', 'A.35°C', 1],
        ['item2', 'B.34°C', 1],
        ['item3', 'C.33°C', 1],
        ['item4', 'D.32°C', 1],
      ],
      -255,
    ),
  ],
  { tick: [160, 130] },
);
