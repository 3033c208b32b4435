import type { NodeData } from '../engine/scene-data.ts';
import { ConfirmNumber, keypadLevel } from './forms/numbers.ts';
import { text, thing } from './forms/scene.ts';

export class velto_kfw_level63 extends ConfirmNumber {
  answer = 10000;
}

const person = (name: string, x: number, look: string, age: string): NodeData[] => [
  thing(name, [x, 150], look, 190),
  text(`${name}Age`, [x, 295], age, 50),
];

export default keypadLevel(
  velto_kfw_level63,
  {
    ask: '小明 8 岁，爷爷 70 岁，\n古时候的皇帝几岁？',
    hint: '大臣见了皇帝，喊什么？',
    answer: '皇帝万岁！一万岁，就是 10000。',
    praise: '平身！赐你进入下一关。',
  },
  [
    ...person('boy', -235, 'boy-light', '8 岁'),
    ...person('old', 0, 'old-man-light', '70 岁'),
    ...person('emperor', 235, 'person-with-crown-light', '？岁'),
  ],
);
