import { PipesLevel, pipesLevel } from './sets/pipes.ts';

export class velto_kfw_level402 extends PipesLevel {
  readonly rightArray = [270, 90, 90, 0, 90, 180, 270, 90, 90];
}

export default pipesLevel(
  velto_kfw_level402,
  {
    ask: '接通水管。',
    hint: '从水龙头开始，一节一节转。',
    answer: '每节管子首尾相连，弯弯曲曲流遍九格，一直流进浴缸。',
    praise: '浴缸里的鸭子：终于不用干坐着了。',
  },
  3,
  ['bend', 'straight', 'bend', 'bend', 'straight', 'bend', 'bend', 'straight', 'bend'],
  [0, 0, 180, 90, 90, 270, 180, 0, 0],
);
