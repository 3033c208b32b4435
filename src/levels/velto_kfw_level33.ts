import { OptionLevel } from './forms/options.ts';
import { answers, optionLevel, thing } from './forms/scene.ts';

export class velto_kfw_level33 extends OptionLevel {
  rightId = 6;
}

export default optionLevel(
  velto_kfw_level33,
  {
    ask: '一张纸厚 0.1 毫米，对折 5 次，\n这张纸有多厚？',
    hint: '问的是这张纸。',
    answer: '纸还是那张纸，仍然是 0.1 毫米，只是叠了起来。',
    praise: '折腾半天，初心不改。',
  },
  [
    thing('paper', [0, 240], 'page-facing-up', 200),
    ...answers(
      2,
      [
        ['btn1', '3.2 毫米', 1],
        ['btn2', '0.5 毫米', 2],
        ['btn3', '1.6 毫米', 3],
        ['btn6', '0.1 毫米', 6],
        ['btn4', '6.4 毫米', 4],
        ['btn5', '5 毫米', 5],
      ],
      -110,
    ),
  ],
);
