import { OptionLevel } from './forms/options.ts';
import { cards, optionLevel } from './forms/scene.ts';

export class velto_kfw_level95 extends OptionLevel {
  rightId = 9;
}

export default optionLevel(
  velto_kfw_level95,
  {
    ask: '哪份套餐最便宜？',
    hint: '别只看数字，看全了。',
    answer: '点 600 分那份。数字最大，算下来只有 6 元，价钱最低。',
    praise: '省下的钱，记得请我吃一顿。',
  },
  cards(2, [
    ['btn1', 'hamburger', 1, '8 元'],
    ['btn2', 'steaming-bowl', 2, '99 角'],
    ['btn3', 'bento-box', 9, '600 分'],
    ['btn4', 'pizza', 3, '7 元'],
  ]),
);
