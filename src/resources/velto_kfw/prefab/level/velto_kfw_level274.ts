import { group, level, thing } from '../../../../levels/forms/scene.ts';
import { velto_kfw_level274 } from '../../../../levels/velto_kfw_level274.ts';

const [DX, DY] = [112, 98];
const place = (row: number, x: number): readonly [number, number] => [x * DX, 230 - row * DY];
const TRIANGLE = [0, 1, 2, 3].flatMap((row) => Array.from({ length: row + 1 }, (_, i) => place(row, i - row / 2)));

export default level(
  velto_kfw_level274,
  {
    ask: '只许动 3 个球，\n让三角形头朝下！',
    hint: '动动三个角就行。',
    answer: '把三个角上的球搬走：两个放到第二排两边，一个放到最底下。',
    praise: '三角形：血都冲到头顶了。',
  },
  [
    ...[place(1, -1.5), place(1, 1.5), place(4, 0)].map((at, i) =>
      thing(`target${i + 1}`, at, { draw: 'circle', fill: null, stroke: '#cdb992', line: 3, dash: [8, 10] }, 100),
    ),
    group(
      'ballRoot',
      [0, 0],
      TRIANGLE.map((at, i) =>
        group(`slot${i}`, at, [thing(String(i), [0, 0], 'own/football', 104)], { size: [10, 10] }),
      ),
    ),
  ],
  { tick: [0, -280] },
);
