import type { Layer } from '../../../../engine/look/shapes.ts';
import { dropLevel } from '../../../../levels/forms/drop.ts';
import { thing } from '../../../../levels/forms/scene.ts';
import { velto_kfw_level450 } from '../../../../levels/velto_kfw_level450.ts';

const drop = (x: number, y: number, size: number): Layer => ({ look: 'droplet', size: [size, size], at: [x, y] });

export default dropLevel(
  velto_kfw_level450,
  {
    ask: '让衣服变干。',
    hint: '洗衣机是怎么把它弄干的？',
    answer: '不用晒也不用吹：抓住衣服来回甩，甩干为止。',
    praise: '洗衣机看完，默默拔了自己的插头。',
  },
  [
    thing('item1', [-240, 270], 'sun-behind-rain-cloud', 150),
    thing('item2', [0, 280], 'wind-face', 150),
    thing('item3', [240, 270], 'candle', 150),
    {
      name: 'clothes',
      at: [0, -90],
      size: [330, 330],
      children: [
        thing(
          'wet',
          [0, 0],
          {
            draw: 'layers',
            layers: [
              { look: 't-shirt', size: [330, 330] },
              drop(-70, -90, 54),
              drop(10, -60, 64),
              drop(75, -100, 54),
              drop(-20, 40, 50),
              drop(60, 20, 44),
            ],
          },
          330,
        ),
      ],
    },
  ],
);
