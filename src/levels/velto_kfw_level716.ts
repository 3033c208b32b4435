import { ChoiceLevel } from './forms/auto.ts';
import { cards, optionLevel } from './forms/scene.ts';

export class velto_kfw_level716 extends ChoiceLevel {}

export default optionLevel(
  velto_kfw_level716,
  {
    ask: '哪种动物个子最大？',
    hint: '别信画出来的大小。',
    answer: '点大象：画得再小，它也是大象。',
    praise: '蚂蚁：我不过是站得近了点。',
  },
  cards(2, [
    ['btn1', 'ant', 1],
    ['btn2', 'snail', 1],
    ['btn3', { draw: 'layers', layers: [{ look: 'elephant', size: [64, 64], at: [-95, -50] }] }, 2],
    ['btn4', 'mouse', 1],
  ]),
);
