import { OneCrossLevel } from './forms/options.ts';
import { cards, optionLevel } from './forms/scene.ts';

export class velto_kfw_level214 extends OneCrossLevel {
  protected override readonly rightId = 9;
}

export default optionLevel(
  velto_kfw_level214,
  {
    ask: '谁一年只上一天班？',
    hint: '他上夜班，还爬烟囱。',
    answer: '圣诞老人。平安夜忙一晚，歇三百多天。',
    praise: '这工作还招人吗？帮我问问。',
  },
  cards(2, [
    ['btn1', 'man-teacher', 1],
    ['btn2', 'man-health-worker', 2],
    ['btn3', 'man-police-officer', 3],
    ['btn4', 'man-cook', 4],
    ['btn5', 'santa-claus', 9],
  ]),
);
