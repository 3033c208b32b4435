import { answers, optionLevel } from './forms/scene.ts';
import { ChoiceLevel } from './sets/choice.ts';

export class velto_kfw_level506 extends ChoiceLevel {
  protected override readonly clicks = false;
}

export default optionLevel(
  velto_kfw_level506,
  {
    ask: '哪个不同？',
    hint: '答案自己写在脸上。',
    answer: '点第二张牌，上面写着“不同”，它自己都承认了。',
    praise: '你果然与众不同！',
  },
  answers(
    2,
    [
      ['item1', '相同', 1],
      ['item2', '不同', 2],
      ['item3', '一样', 1],
      ['item4', '差不多', 1],
    ],
    0,
    { size: [300, 200] },
  ),
);
