import type { Shape } from '../../../../engine/look/shapes.ts';
import type { NodeData } from '../../../../engine/scene-data.ts';
import { dropLevel } from '../../../../levels/forms/drop.ts';
import { group, INK, thing } from '../../../../levels/forms/scene.ts';
import { velto_kfw_level631 } from '../../../../levels/velto_kfw_level631.ts';

/** No mane, and eyes that will hardly stay open. */
const LIONESS: Shape = {
  draw: 'layers',
  layers: [
    { look: { draw: 'circle', fill: '#f0b04a', line: 4 }, size: [90, 90], at: [-95, 95] },
    { look: { draw: 'circle', fill: '#f0b04a', line: 4 }, size: [90, 90], at: [95, 95] },
    { look: { draw: 'circle', fill: '#f8c25c', line: 4 }, size: [290, 260] },
    {
      look: {
        draw: 'line',
        points: [
          [-28, 4],
          [0, -10],
          [28, 4],
        ],
        round: true,
      },
      size: [80, 40],
      at: [-65, 20],
    },
    {
      look: {
        draw: 'line',
        points: [
          [-28, 4],
          [0, -10],
          [28, 4],
        ],
        round: true,
      },
      size: [80, 40],
      at: [65, 20],
    },
    { look: { draw: 'circle', fill: '#fff1d6', stroke: null }, size: [130, 90], at: [0, -60] },
    {
      look: {
        draw: 'polygon',
        fill: INK,
        points: [
          [-18, 12],
          [18, 12],
          [0, -12],
        ],
        round: true,
      },
      size: [60, 40],
      at: [0, -36],
    },
  ],
};

const cub = (name: string, x: number, y: number): NodeData => group(name, [x, y], [thing('pic', [0, 0], 'lion', 130)]);

export default dropLevel(
  velto_kfw_level631,
  {
    ask: '母狮要睡觉，帮它赶走小狮子！',
    hint: '什么东西一碰就响？',
    answer: '把气球拖到仙人掌上，“砰”的一声，小狮子就吓跑了。',
    praise: '带娃第一步：找个气球。',
  },
  [
    thing('item1', [-230, -300], 'balloon', 150),
    thing('item2', [210, 250], 'cactus', 190),
    thing('item3', [-130, 110], LIONESS, 330),
  ],
  [cub('lion1', 70, -60), cub('lion2', 205, -110)],
);
