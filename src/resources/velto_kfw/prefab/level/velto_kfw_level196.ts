import type { Shape } from '../../../../engine/look/shapes.ts';
import { draggable, INK, level, tap, thing, word } from '../../../../levels/forms/scene.ts';
import { velto_kfw_level196 } from '../../../../levels/velto_kfw_level196.ts';

const COOKER: Shape = {
  draw: 'layers',
  layers: [
    { look: { draw: 'box', radius: 50, fill: '#f2f5f7' }, size: [360, 300] },
    { look: { draw: 'box', radius: 10, fill: '#ffb3a7' }, size: [110, 60], at: [0, -70] },
    {
      look: {
        draw: 'line',
        points: [
          [-178, 0],
          [178, 0],
        ],
      },
      size: [360, 20],
      at: [0, 40],
    },
    { look: { draw: 'box', radius: 16, fill: '#6c6786' }, size: [120, 30], at: [0, 150] },
  ],
};

export default level(
  velto_kfw_level196,
  {
    ask: ['煮', word('rice', '米', draggable), '饭，第一步先做什么？'],
    hint: '米在哪儿？',
    answer: '先放米！把题目里的“米”拖进电饭锅。',
    praise: '生米煮成熟饭，就差一把葱。',
  },
  [
    thing('cooker', [-110, -40], COOKER, [370, 330], { click: tap('onBtn', 1) }),
    thing('wire', [180, -250], 'electric-plug', 150, { click: tap('onBtn', 2) }),
    thing(
      'socket',
      [270, 120],
      {
        draw: 'layers',
        layers: [
          { look: { draw: 'box', radius: 18 }, size: [120, 120] },
          { look: { draw: 'box', radius: 4, fill: INK }, size: [12, 34], at: [-20, 0] },
          { look: { draw: 'box', radius: 4, fill: INK }, size: [12, 34], at: [20, 0] },
        ],
      },
      120,
    ),
  ],
);
