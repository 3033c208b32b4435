import type { NodeData } from '../engine/scene-data.ts';
import { keypadLevel } from './forms/numbers.ts';
import { ConfirmLevel } from './forms/options.ts';
import { person } from './forms/people.ts';
import { text } from './forms/scene.ts';

export class velto_kfw_level63 extends ConfirmLevel {
  answer = 10000;
}

const aged = (name: string, x: number, look: string, age: string): NodeData[] => [
  person(name, [x, 150], look, 230),
  text(`${name}Age`, [x, 305], age, 50),
];

export default keypadLevel(
  velto_kfw_level63,
  {
    ask: '小明 8 岁，爷爷 70 岁，\n古时候的皇帝几岁？',
    hint: '大臣见了皇帝，喊什么？',
    answer: '皇帝万岁！一万岁，输入 10000，按“确定”。',
    praise: '平身！赐你进入下一关。',
  },
  [
    ...aged('boy', -235, 'boy', '8 岁'),
    ...aged('old', 0, 'old-man', '70 岁'),
    ...aged('emperor', 235, 'person-with-crown', '？岁'),
  ],
);
