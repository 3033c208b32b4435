import { BLUE, GREEN, level, thing, YELLOW } from '../../../../levels/forms/scene.ts';
import { velto_kfw_level538 } from '../../../../levels/velto_kfw_level538.ts';

export default level(
  velto_kfw_level538,
  {
    ask: '制造一个扇形。',
    hint: '把圆切掉一半，用什么切？',
    answer: '把圆拖到屏幕边上，露出来的半个圆就是扇形。',
    praise: '屏幕边缘，居家必备切割工具。',
  },
  [
    thing('item1', [-190, 190], { draw: 'box', fill: BLUE, radius: 6 }, 240),
    thing('item2', [0, -170], { draw: 'circle', fill: YELLOW }, 290),
    thing(
      'item3',
      [190, 190],
      {
        draw: 'polygon',
        fill: GREEN,
        points: [
          [0, 120],
          [138, -120],
          [-138, -120],
        ],
      },
      [290, 250],
    ),
  ],
);
