import { nodes } from '../engine/bindings.ts';
import type { Shape } from '../engine/look/shapes.ts';
import type { NodeData } from '../engine/scene-data.ts';
import { ConfirmNumber, counterLevel } from './forms/numbers.ts';
import { cross, hidden, tap, text, thing, YELLOW } from './forms/scene.ts';

export class velto_kfw_level102 extends ConfirmNumber {
  answer = 15;
  prices = nodes('price');

  /** The cups have their price on them. */
  onCup(): void {
    this.playBtnSound();
    for (const price of this.prices) price.active = true;
  }

  playFlaseaction(): void {
    this.playFalseAction();
  }
}

const CUP = 'cup-with-straw';

const PRICE: Shape = {
  draw: 'layers',
  layers: [
    { look: { draw: 'box', fill: YELLOW, radius: 10, line: 4 }, size: [92, 50] },
    { look: { draw: 'text', lines: ['3 元'], size: 36 }, size: [92, 50] },
  ],
};

const sum = (i: number, left: string, right: string, total: string): NodeData[] => {
  const y = 305 - i * 140;
  return [
    thing(`left${i}`, [-240, y], left, 120),
    text(`plus${i}`, [-140, y], '+', 76),
    thing(`right${i}`, [-40, y], right, 120, right === CUP ? { click: tap('onCup') } : {}),
    ...(right === CUP ? [hidden(thing(`price${i}`, [-40, y - 30], PRICE, [92, 50]))] : []),
    text(`total${i}`, [150, y], `= ${total}`, 70),
  ];
};

export default counterLevel(
  velto_kfw_level102,
  {
    ask: '汉堡加披萨，一共几元？',
    hint: '饮料多少钱？点它看看价签。',
    answer: '点一下饮料，价签上写着 3 元。汉堡就是 8 元，披萨 7 元。加到 15，按“确定”。',
    praise: '老板：连杯子都翻过来看，您是行家！',
  },
  [
    thing('click', [0, 160], { draw: 'box' }, [660, 440], { click: tap('playFlaseaction') }),
    ...sum(0, 'hamburger', CUP, '11 元'),
    ...sum(1, 'pizza', CUP, '10 元'),
    ...sum(2, 'hamburger', 'pizza', '？元'),
    cross('wrong1', [0, 160]),
  ],
);
