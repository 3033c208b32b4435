import { OptionLevel } from './forms/options.ts';
import { person } from './forms/people.ts';
import { floor } from './forms/places.ts';
import { answers, optionLevel } from './forms/scene.ts';

export class velto_kfw_level140 extends OptionLevel {
  rightId = 8;
}

export default optionLevel(
  velto_kfw_level140,
  {
    ask: '我同事叫熊大力。\n猜猜他儿子叫什么？',
    hint: '熊家的孩子，大家都怎么叫？',
    answer: '点“熊孩子”。熊家的孩子，可不就是熊孩子？',
    praise: '你家的遥控器，就是他拆的。',
  },
  [
    floor(192),
    person('picture', [0, 290], 'bear', 230, { skin: '#a56953' }),
    ...answers(
      2,
      [
        ['num1', '小熊', 1],
        ['num2', '熊二', 2],
        ['num3', '熊猫', 3],
        ['num4', '熊掌', 4],
        ['num5', '熊熊大火', 5],
        ['num6', '狗熊', 6],
        ['num7', '熊孩子', 8],
        ['num8', '北极熊', 7],
      ],
      -150,
    ),
  ],
);
