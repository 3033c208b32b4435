import type { NodeData } from '../../../../engine/scene-data.ts';
import { group, level, type Spot, thing } from '../../../../levels/forms/scene.ts';
import { velto_kfw_level262 } from '../../../../levels/velto_kfw_level262.ts';

/** Red, yellow, green, blue: 1 to 4, but blue is 3. */
const COLORS: Record<number, string> = { 1: '#f8312f', 2: '#ffd166', 3: '#4aa8f0', 4: '#6fcf7f' };
const balloon = (code: number, at: Spot, size: Spot = [110, 165]): NodeData =>
  thing(
    String(code),
    at,
    {
      draw: 'path',
      view: [100, 150],
      d: 'M50 4C78 4 94 26 94 52C94 82 70 104 56 108L62 118L38 118L44 108C30 104 6 82 6 52C6 26 22 4 50 4ZM50 118Q42 132 52 146',
      fill: COLORS[code],
    },
    size,
  );
const PLACES: readonly (readonly [code: number, x: number, y: number])[] = [
  [2, -270, 260],
  [3, -90, 290],
  [4, 95, 250],
  [3, 275, 275],
  [4, -255, 40],
  [2, 100, 45],
  [3, 275, 55],
  [3, -260, -190],
  [1, -85, -160],
  [3, 95, -200],
  [4, 270, -180],
  [2, -90, -360],
];

export default level(
  velto_kfw_level262,
  {
    ask: ['快！点爆所有的', group('asked', [0, 0], [balloon(3, [0, 0], [54, 80])], { size: [70, 80] }), '！'],
    hint: '题目里的，也算一个。',
    answer: '蓝气球一共 6 个：题目里有一个，红气球底下还压着一个。',
    praise: '啪啪啪啪啪啪！邻居来敲门了。',
  },
  [
    group(
      'balloons',
      [0, 0],
      PLACES.map(([code, x, y]) => balloon(code, [x, y])),
    ),
    { ...balloon(1, [95, -200], [124, 186]), name: 'red' },
  ],
  { tick: [0, 40] },
);
