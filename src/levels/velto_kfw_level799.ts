import type { Spots } from '../engine/look/shapes.ts';
import type { NodeData } from '../engine/scene-data.ts';
import { thing } from './forms/scene.ts';
import { drawLevel, trace } from './sets/drawing.ts';
import { velto_kfw_level763 } from './velto_kfw_level763.ts';

const way = [
  [-240, 260],
  [-240, 80],
  [80, 80],
  [80, -90],
  [-180, -90],
  [-180, -260],
  [230, -260],
] as const;
const walls = [
  [
    [-150, 340],
    [-150, 170],
    [180, 170],
    [180, -170],
    [-90, -170],
  ],
  [
    [-330, -5],
    [-10, -5],
  ],
] as const;
const outside = [
  [-330, 340],
  [-330, -350],
  [330, -350],
  [330, 340],
  [-330, 340],
] as const;
const wall = (line: Spots, i = 0): NodeData => trace(`wall${i}`, line, { stroke: '#5f6f7d', line: 18 });

export default drawLevel(
  velto_kfw_level763,
  {
    ask: '走出迷宫，吃到苹果。',
    hint: '别撞墙。',
    answer: '从老鼠出发，沿着空路一直画到苹果。',
    praise: '导航没信号，你就是导航。',
  },
  {
    scene: [
      wall(outside, 9),
      ...walls.map(wall),
      thing('mouse', [-240, 285], 'mouse-face', 100),
      thing('apple', [262, -262], 'red-apple', 100),
    ],
    ways: [way],
    off: [...walls],
    done: [trace('trail', way, { stroke: '#57c27d', line: 12, dash: [4, 24] })],
  },
);
