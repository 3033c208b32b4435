import { OptionLevel } from './forms/options.ts';
import { answers, optionLevel, tap, thing, word } from './forms/scene.ts';

export class velto_kfw_level98 extends OptionLevel {
  rightId = 9;
}

const MONK = 'man-bald';

export default optionLevel(
  velto_kfw_level98,
  {
    ask: ['唐僧师徒去取经，', word('ringhtBtn', '一', { click: tap('onBtn', 9) }), '共有几个人？'],
    hint: '先查查谁有身份证。',
    answer: '只有唐僧是人，徒弟和马都不是。点题目里的“一”。',
    praise: '师父又被妖怪认出来了。',
  },
  [
    // Pointing at the only man among them counts as well.
    ...[MONK, 'monkey-face', 'pig-face', 'man-beard', 'horse-face'].map((look, i) =>
      thing(look, [(i - 2) * 136, 240], look, 124, look === MONK ? { click: tap('onBtn', 9) } : {}),
    ),
    ...answers(
      2,
      [
        ['btn1', '2 个', 1],
        ['btn2', '3 个', 2],
        ['btn3', '4 个', 3],
        ['btn4', '5 个', 4],
        ['btn5', '6 个', 5],
        ['btn6', '8 个', 6],
      ],
      -20,
    ),
  ],
  { ring: true },
);
