import type { NodeData } from '../../../../engine/scene-data.ts';
import { key, level, tap, thing, YELLOW } from '../../../../levels/forms/scene.ts';
import { SIGN, WHEEL } from '../../../../levels/sets/car.ts';
import { velto_kfw_level458 } from '../../../../levels/velto_kfw_level458.ts';

const TOP = -160;
const ground = (x: number, width: number): NodeData =>
  thing(
    'ground',
    [x, TOP - 75],
    {
      draw: 'layers',
      layers: [
        { look: { draw: 'box', fill: '#e5c394', radius: 6 }, size: [width, 150] },
        { look: { draw: 'box', fill: '#8d84a0', radius: 6 }, size: [width, 46], at: [0, 52] },
      ],
    },
    [width, 150],
  );

export default level(
  velto_kfw_level458,
  {
    ask: '路上有坑，把车开到路牌边。',
    hint: '坑填不上？你来搭把手。',
    answer: '点“出发”，车开过去的时候，用手指一直按住那个坑。',
    praise: '施工队：这样的人手，我们正缺。',
  },
  [
    ground(-547, 1000),
    ground(595, 1000),
    thing(
      'pit',
      [24, TOP - 85],
      {
        draw: 'layers',
        layers: [
          { look: { draw: 'box', fill: '#5b4a63', radius: 4 }, size: [150, 130], at: [0, -8] },
          { look: 'construction', size: [70, 70], at: [0, -10] },
        ],
      },
      [150, 170],
    ),
    thing('car', [-255, TOP + 100], 'own/car-body', [260, 200], {
      scale: 0.8,
      children: [-60, 70].map((x, i) => thing(`wheel${i}`, [x, -67], WHEEL, 68)),
    }),
    thing('guidepost', [300, TOP + 88], SIGN, [110, 200]),
    key('goBtn', [0, -395], '出发', tap('startBtn'), [240, 100], YELLOW),
  ],
);
