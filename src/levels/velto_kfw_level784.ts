import type { NodeData } from '../engine/scene-data.ts';
import { drawLevel, trace } from './sets/drawing.ts';
import { velto_kfw_level763 } from './velto_kfw_level763.ts';

const tent = [
  [-75, 60],
  [0, 220],
  [75, 60],
] as const;
const leaning = (name: string, way: readonly (readonly [number, number])[]): NodeData =>
  trace(name, way, { stroke: '#e63946', line: 14 });

export default drawLevel(
  velto_kfw_level763,
  {
    ask: '把纸牌屋搭完。',
    hint: '最上面还缺两张。',
    answer: '在顶上画一个“人”字。',
    praise: '屏住呼吸，别打喷嚏。',
  },
  {
    scene: [
      leaning('cards1', [
        [-190, -300],
        [-110, -140],
        [-30, -300],
      ]),
      leaning('cards2', [
        [30, -300],
        [110, -140],
        [190, -300],
      ]),
      leaning('floor1', [
        [-150, -125],
        [150, -125],
      ]),
      leaning('cards3', [
        [-75, -110],
        [0, 30],
        [75, -110],
      ]),
      leaning('floor2', [
        [-80, 45],
        [80, 45],
      ]),
    ],
    ways: [tent],
    done: [leaning('cards4', tent)],
  },
);
