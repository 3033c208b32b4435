import { thing } from './forms/scene.ts';
import { arc, drawLevel, trace } from './sets/drawing.ts';
import { velto_kfw_level763 } from './velto_kfw_level763.ts';

const wheel = arc([0, 20], [215, 215], 270, 630);

export default drawLevel(
  velto_kfw_level763,
  {
    ask: '跑起来，小仓鼠！',
    hint: '它在什么里面跑？',
    answer: '绕着仓鼠画一个大圆圈，就是跑轮。',
    praise: '日行八万步，还在原地。',
  },
  {
    scene: [
      trace(
        'stand',
        [
          [-150, -330],
          [0, -220],
          [150, -330],
        ],
        { stroke: '#8b5a2b', line: 20 },
      ),
      thing('hamster', [0, -60], 'hamster', 210),
    ],
    ways: [wheel],
    done: [thing('newWheel', [0, 20], { draw: 'circle', fill: null, stroke: '#4f9ddb', line: 22 }, 450)],
  },
);
