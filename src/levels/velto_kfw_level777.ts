import { thing, YELLOW } from './forms/scene.ts';
import { drawLevel, trace } from './sets/drawing.ts';
import { velto_kfw_level763 } from './velto_kfw_level763.ts';

const wing = [
  [90, 20],
  [180, 150],
  [310, 170],
  [280, 60],
  [240, -20],
  [110, -60],
] as const;
const mirrored = wing.map(([x, y]) => [-x, y] as const);

export default drawLevel(
  velto_kfw_level763,
  {
    ask: '帮小天使飞起来。',
    hint: '一只翅膀，只会转圈。',
    answer: '照着左边的样子，在右边画一只翅膀。',
    praise: '今天起，他不走楼梯了。',
  },
  {
    scene: [
      trace('wing1', mirrored, { fill: '#fff', round: true }),
      thing('baby', [0, 20], 'baby', 250),
      thing('halo', [0, 205], { draw: 'circle', fill: null, stroke: YELLOW, line: 12 }, [170, 50]),
    ],
    ways: [wing],
    done: [trace('wing2', wing, { fill: '#fff', round: true })],
  },
);
