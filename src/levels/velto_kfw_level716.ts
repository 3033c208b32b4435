import type { Look } from '../engine/look/textures.ts';
import { ChoiceLevel } from './forms/auto.ts';
import { cards, optionLevel } from './forms/scene.ts';

export class velto_kfw_level716 extends ChoiceLevel {}

/** Low pictures, larger and in the middle of their cards. */
const lifted = (look: string, side: number, y: number): Look => ({
  draw: 'layers',
  layers: [{ look, size: [side, side], at: [0, y] }],
});

export default optionLevel(
  velto_kfw_level716,
  {
    ask: '下面谁最快？',
    hint: '抬头看看天。',
    answer: '飞机。别的还在地上跑，它已经到了。',
    praise: '你的反应，比飞机还快！',
  },
  cards(2, [
    ['btn1', lifted('bicycle', 215, 18), 1],
    ['btn2', lifted('racing-car', 240, 64), 1],
    ['btn3', 'airplane', 2],
    ['btn4', lifted('high-speed-train', 215, 20), 1],
  ]),
);
