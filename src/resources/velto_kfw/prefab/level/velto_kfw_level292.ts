import { Mask } from '../../../../engine/mask.ts';
import { use } from '../../../../engine/scene-data.ts';
import { group, level, text, thing } from '../../../../levels/forms/scene.ts';
import { velto_kfw_level292 } from '../../../../levels/velto_kfw_level292.ts';

export default level(
  velto_kfw_level292,
  {
    ask: '向左滑动，解锁手机。',
    hint: '别信箭头，信题目。',
    answer: '按住滑块，往左拖，就解锁了。箭头是来捣乱的。',
    praise: '手机：终于来了个认字的。',
  },
  [
    thing('phone', [0, -10], { draw: 'box', fill: ['#4a5f9e', '#d99ac0'], radius: 60, line: 9 }, [560, 780]),
    text('time', [0, 240], '', 130, { text: { text: '09:41', size: 130, color: '#fff' } }),
    text('day', [0, 140], '', 40, { text: { text: '星期天', size: 40, color: '#fff' } }),
    thing('slideBar', [0, -270], { draw: 'box', fill: 'rgba(255, 255, 255, 0.35)', radius: 54 }, [480, 116], {
      children: [
        {
          name: 'shineArea',
          size: [440, 90],
          parts: [use(Mask)],
          children: [
            thing(
              'whiteBar',
              [-300, 0],
              {
                draw: 'polygon',
                fill: 'rgba(255, 255, 255, 0.55)',
                stroke: null,
                points: [
                  [-40, -45],
                  [10, -45],
                  [40, 45],
                  [-10, 45],
                ],
              },
              [80, 90],
            ),
          ],
        },
        text('words', [40, 0], '', 40, { text: { text: '向左滑动来解锁', size: 40, color: '#fff' } }),
      ],
    }),
    group(
      'knobs',
      [0, -270],
      [
        thing(
          'knob',
          [-180, 0],
          {
            draw: 'layers',
            layers: [
              { look: { draw: 'box', radius: 44 }, size: [104, 96] },
              { look: 'right-arrow', size: [60, 60] },
            ],
          },
          [104, 96],
        ),
      ],
    ),
  ],
  { tick: [0, -60] },
);
