import { thing, YELLOW } from './forms/scene.ts';
import { drawLevel, trace } from './sets/drawing.ts';
import { velto_kfw_level763 } from './velto_kfw_level763.ts';

const sail = [
  [-160, -10],
  [160, 310],
] as const;

export default drawLevel(
  velto_kfw_level763,
  {
    ask: '把风车塔补完整。',
    hint: '两片叶子转不起来。',
    answer: '画另一条斜线，和原来的叶片交叉。',
    praise: '风来了，钱也来了。',
  },
  {
    scene: [
      trace(
        'tower',
        [
          [-120, -340],
          [-70, 140],
          [70, 140],
          [120, -340],
        ],
        { fill: '#f3d9b1' },
      ),
      thing('door', [0, -270], { draw: 'box', fill: '#b5835a', radius: 20 }, [80, 130]),
      trace(
        'sail1',
        [
          [-160, 310],
          [160, -10],
        ],
        { stroke: '#e76f51', line: 34 },
      ),
    ],
    ways: [sail],
    done: [
      trace('sail2', sail, { stroke: '#e76f51', line: 34 }),
      thing('hub', [0, 150], { draw: 'circle', fill: YELLOW }, 56),
    ],
  },
);
