import type { Layer } from '../../../../engine/look/shapes.ts';
import type { NodeData } from '../../../../engine/scene-data.ts';
import { dropLevel } from '../../../../levels/forms/drop.ts';
import { thing } from '../../../../levels/forms/scene.ts';
import { velto_kfw_level737 } from '../../../../levels/velto_kfw_level737.ts';

const LONG = 180;
const pencil: Layer[] = [
  { look: { draw: 'box', fill: '#ff8a1f', radius: 5, line: 4 }, size: [28, LONG - 34], at: [0, -14] },
  {
    look: {
      draw: 'polygon',
      points: [
        [0, 16],
        [13, -16],
        [-13, -16],
      ],
      fill: '#ffe0b0',
      line: 4,
    },
    size: [32, 40],
    at: [0, LONG / 2 - 18],
  },
];
const upright = (name: string, x: number, y: number): NodeData =>
  thing(name, [x, y], { draw: 'layers', layers: pencil }, [40, LONG]);
const lying = (name: string, x: number, y: number): NodeData =>
  thing(
    name,
    [x, y],
    { draw: 'layers', layers: pencil.map((one) => ({ ...one, rotation: 90, at: [one.at?.[1] ?? 0, 0] })) },
    [LONG, 40],
  );
const place = (i: number, x: number, y: number, size: readonly [number, number]): NodeData => ({
  name: `item${i}`,
  at: [x, y],
  size,
});

export default dropLevel(
  velto_kfw_level737,
  {
    ask: '只移动两支铅笔，让杯子跑到外面，\n图形不能变。',
    hint: '图形可以倒过来。',
    answer: '横着的铅笔往右挪半支，左边那支搬到右下方，就倒过来了。',
    praise: '杯子没动，格局打开了。',
  },
  Array.from({ length: 8 }, (_, i) => `item${i + 1}`),
  [
    thing('cup', [0, 170], 'teacup-without-handle', 100),
    place(5, 90, 90, [LONG, 60]),
    place(6, -90, 90, [LONG, 60]),
    place(7, -180, -10, [60, LONG]),
    place(8, 180, -10, [60, LONG]),
    upright('item1', -90, 190),
    upright('item2', 90, 190),
    lying('item3', 0, 90),
    upright('item4', 0, -10),
  ],
  { askY: 468 },
);
