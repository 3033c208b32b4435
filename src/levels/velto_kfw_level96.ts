import { OptionLevel } from './forms/options.ts';
import { cards, optionLevel, tap, word } from './forms/scene.ts';

export class velto_kfw_level96 extends OptionLevel {
  rightId = 9;
}

export default optionLevel(
  velto_kfw_level96,
  {
    ask: ['张三家的', word('ringhtBtn', '母鸡', { click: tap('onBtn', 9) }), '，在李四家下了个蛋。蛋是谁的？'],
    hint: '谁下的，就是谁的。',
    answer: '母鸡的。它辛辛苦苦下的蛋，凭什么归别人？',
    praise: '母鸡：终于有人替我说句公道话！',
  },
  cards(2, [
    ['btn1', 'man-light', 1, '张三'],
    ['btn2', 'man-beard-light', 2, '李四'],
    ['btn3', 'old-man-light', 3, '村长'],
    ['btn4', 'cook-light', 4, '厨师'],
    ['btn5', 'police-officer-light', 5, '警察'],
    ['btn6', 'baby-light', 6, '小宝'],
  ]),
  { ring: true },
);
