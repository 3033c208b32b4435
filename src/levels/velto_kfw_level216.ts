import { OptionLevel } from './forms/options.ts';
import { cards, optionLevel, since } from './forms/scene.ts';
import { hills } from './forms/scenery.ts';
import { saying } from './forms/speech.ts';

export class velto_kfw_level216 extends OptionLevel {
  rightId = 5;
}

export default optionLevel(
  velto_kfw_level216,
  {
    ask: '地球上谁活得最久？',
    hint: '不一定是动物，也不一定是植物。',
    answer: '点活火山。几十万岁了，名字里还带着“活”。',
    praise: '祝你也活力四射，但别喷火。',
  },
  [
    hills(-420),
    ...cards(2, [
      ['btn1', 'turtle', 1, '乌龟'],
      ['btn2', 'old-man', 2, '老寿星'],
      ['btn3', 'evergreen-tree', 3, '老松树'],
      ['btn4', 'spouting-whale', 4, '老鲸鱼'],
      ['btn5', 'volcano', 5, '活火山'],
    ]),
    since(saying([-272, -235], '还活着！', 0.8, 32)),
  ],
  { ring: true },
);
