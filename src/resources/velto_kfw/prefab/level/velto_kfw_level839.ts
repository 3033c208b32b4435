import type { Layer } from '../../../../engine/look/shapes.ts';
import type { Look } from '../../../../engine/look/textures.ts';
import { dropLevel } from '../../../../levels/forms/drop.ts';
import { hidden, thing } from '../../../../levels/forms/scene.ts';
import { velto_kfw_level839 } from '../../../../levels/velto_kfw_level839.ts';

const cloth = (fill: string): Look => ({
  draw: 'layers',
  layers: [
    { look: { draw: 'box', fill, radius: 12 }, size: [130, 150] },
    {
      look: {
        draw: 'line',
        points: [
          [-50, 0],
          [50, 0],
        ],
        line: 5,
      },
      size: [120, 16],
      at: [0, 50],
    },
    {
      look: {
        draw: 'line',
        points: [
          [-50, 0],
          [50, 0],
        ],
        line: 5,
      },
      size: [120, 16],
      at: [0, -50],
    },
  ],
});

export default dropLevel(
  velto_kfw_level839,
  {
    ask: '看看美人鱼素颜的样子。',
    hint: '卸妆也讲究顺序。',
    answer: '先把洗面奶抹到脸上，毛巾浸湿，再用湿毛巾擦脸。',
    praise: '男朋友：对不起，认错人了。',
  },
  ['item1', 'item2', 'item3', 'item4', 'item5'],
  [
    thing('man', [240, 150], 'man-standing', 260),
    {
      name: 'item5',
      at: [-130, 150],
      size: [300, 300],
      look: 'girl',
      children: [
        hidden(
          thing(
            'foam',
            [0, -10],
            {
              draw: 'layers',
              layers: [
                [-60, 20],
                [0, 50],
                [60, 20],
                [-40, -40],
                [40, -40],
              ].map(([x, y]): Layer => ({ look: { draw: 'circle', line: 3 }, size: [86, 76], at: [x, y] })),
            },
            280,
          ),
        ),
      ],
    },
    hidden(thing('bare', [-130, 150], 'pouting-cat', 290)),
    thing('item4', [0, -130], 'bathtub', [240, 170]),
    thing('item3', [250, -340], 'lipstick', 130),
    thing('item2', [30, -340], 'lotion-bottle', 130),
    thing('item1', [-230, -330], cloth('#ffd166'), [130, 150]),
  ],
  { askY: 468, bind: { waterSpriteFrame: cloth('#8ecae6') } },
);
