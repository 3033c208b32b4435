import { answers, optionLevel, since, text, thing } from './forms/scene.ts';
import { ChoiceLevel } from './sets/choice.ts';

export class velto_kfw_level321 extends ChoiceLevel {
  protected override readonly clicks = false;
}

export default optionLevel(
  velto_kfw_level321,
  {
    ask: '哪个乖乖最辛苦？',
    hint: '五个字，真的一样吗？',
    answer: '点第三个：别人是“乖”，它是“乘”，比人家多扛一撇一捺。',
    praise: '肩上那一撇一捺，没有白扛。',
  },
  [
    ...answers(
      1,
      [
        ['item1', '乖', 1],
        ['item2', '乖', 1],
        ['item3', '乘', 2],
        ['item4', '乖', 1],
        ['item5', '乖', 1],
      ],
      -20,
      { size: [260, 130] },
    ),
    since(thing('porter', [246, 70], 'person-lifting-weights', 150), text('load', [246, -20], '多扛两笔', 42)),
  ],
);
