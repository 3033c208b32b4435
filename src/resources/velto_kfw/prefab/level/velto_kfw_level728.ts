import type { Layer } from '../../../../engine/look/shapes.ts';
import type { Look } from '../../../../engine/look/textures.ts';
import { dropLevel } from '../../../../levels/forms/drop.ts';
import { GREEN, hidden, thing } from '../../../../levels/forms/scene.ts';
import { velto_kfw_level728 } from '../../../../levels/velto_kfw_level728.ts';

const cage: Look = {
  draw: 'layers',
  layers: [
    ...[-110, -66, -22, 22, 66, 110].map(
      (x): Layer => ({
        look: {
          draw: 'line',
          points: [
            [0, -90],
            [0, 90],
          ],
          line: 8,
          stroke: '#5f6f7d',
        },
        size: [20, 210],
        at: [x, 0],
      }),
    ),
    { look: { draw: 'box', fill: '#8a9aa8', radius: 12 }, size: [270, 34], at: [0, 105] },
  ],
};

export default dropLevel(
  velto_kfw_level728,
  {
    ask: '救救小兔子！',
    hint: '小苗想长大，要什么？',
    answer: '两根手指拨开乌云，太阳出来，小树长高把笼子顶开。',
    praise: '小兔子：谢谢太阳，谢谢树，谢谢你。',
  },
  [
    thing('item1', [-30, 280], 'cloud', 300),
    thing('item2', [-270, -350], 'key', 110),
    thing('item3', [270, -350], 'carrot', 110),
    'cage',
  ],
  [
    hidden(thing('sun', [0, 280], 'sun', 210)),
    hidden(thing('half', [30, 280], 'cloud', 300)),
    thing('ground', [0, -290], { draw: 'waves', fill: GREEN, height: 8 }, [760, 130]),
    thing('rabbit', [60, -165], 'rabbit', 150),
    thing('sprout', [-70, -195], 'seedling', 90),
    hidden(thing('tree', [-70, -230], 'deciduous-tree', 360, { anchor: [0.5, 0], scale: 0.2 })),
    thing('cage', [0, -130], cage, [280, 240]),
  ],
  { askY: 468 },
);
