import { dropLevel } from '../../../../levels/forms/drop.ts';
import { thing } from '../../../../levels/forms/scene.ts';
import { velto_kfw_level743 } from '../../../../levels/velto_kfw_level743.ts';

export default dropLevel(
  velto_kfw_level743,
  {
    ask: '宝宝不肯吃药，怎么办？',
    hint: '先拿糖哄他张嘴。',
    answer: '一根手指按住棒棒糖，他一张嘴，就把药喂进去。',
    praise: '宝宝：人类的套路好深。',
  },
  [
    thing('item1', [-220, -280], 'pill', 140),
    thing('item2', [220, -280], 'lollipop', 160),
    thing('item3', [0, -290], 'thermometer', 140),
    {
      name: 'item4',
      at: [0, 100],
      size: [320, 320],
      look: 'baby',
      children: [
        thing('shut', [0, -62], { draw: 'box', fill: '#ffc83d', stroke: null, radius: 24 }, [130, 70], {
          children: [
            thing(
              'lips',
              [0, 6],
              {
                draw: 'line',
                points: [
                  [-40, 0],
                  [40, 0],
                ],
                line: 9,
              },
              [110, 24],
            ),
          ],
        }),
      ],
    },
  ],
);
