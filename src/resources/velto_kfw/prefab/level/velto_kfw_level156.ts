/*
 * Hides a cheque behind an envelope, to be shaken out by tilting the phone while a finger holds
 * the envelope. Both sit in one group, so they share an origin.
 */
import { group, level, thing } from '../../../../levels/forms/scene.ts';
import { velto_kfw_level156 } from '../../../../levels/velto_kfw_level156.ts';

/**
 * The cheque comes before the envelope so that it is drawn underneath, and at 290 by 150 it fits
 * behind the 400-wide picture.
 */
export default level(
  velto_kfw_level156,
  {
    ask: '支票在哪儿？快找出来！',
    hint: '抓住信封，倒一倒。',
    answer: '一根手指按住信封，把手机向右侧放倒，支票就滑出来了。',
    praise: '金额写着：一百万个赞。',
  },
  [
    group(
      'all',
      [-70, -10],
      [
        thing(
          'check',
          [0, -10],
          {
            draw: 'layers',
            layers: [
              { look: { draw: 'box', radius: 8, fill: '#bfe3c6' }, size: [290, 150] },
              { look: { draw: 'text', lines: ['支票'], size: 56 }, size: [290, 150], at: [0, 26] },
              { look: { draw: 'text', lines: ['￥1,000,000'], size: 36 }, size: [290, 150], at: [0, -36] },
            ],
          },
          [290, 150],
        ),
        thing('envelope', [0, 0], 'envelope', 400),
      ],
      { size: [400, 330] },
    ),
  ],
  { tick: [0, -270] },
);
