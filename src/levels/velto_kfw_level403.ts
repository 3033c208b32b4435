import { PipesLevel, pipesLevel } from './sets/pipes.ts';

export class velto_kfw_level403 extends PipesLevel {
  readonly rightArray = [270, 90, 90, 90, 0, 90, 90, 0, 270, 90, 270, 180];
}

export default pipesLevel(
  velto_kfw_level403,
  {
    ask: '接通水管。',
    hint: '水要绕远路，每一格都去一趟。',
    answer: '点一下，管子转一格：往右到头，往下到底，往左一格拐上去，再往左到头，下来右拐进浴缸。',
    praise: '物业记下了你的电话，别换号。',
  },
  4,
  ['bend', 'straight', 'straight', 'bend', 'bend', 'straight', 'bend', 'straight', 'bend', 'bend', 'bend', 'bend'],
  [0, 0, 0, 180, 90, 90, 0, 0, 0, 270, 0, 0],
);
