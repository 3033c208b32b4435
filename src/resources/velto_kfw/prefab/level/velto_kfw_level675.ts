/*
 * Sets a puzzle in which a hat, once turned over, serves as the ice cream cone for a snowball that
 * is then given to the woman.
 */
import { dropLevel } from '../../../../levels/forms/drop.ts';
import { tap, thing } from '../../../../levels/forms/scene.ts';
import { velto_kfw_level675 } from '../../../../levels/velto_kfw_level675.ts';

/**
 * The hat is a triangle with its tip up at y = 80 and its 116-wide base at -70, so half a turn
 * makes it a cone. The ball is 124 across, a little wider than that base, and its z of 2 keeps it
 * in front of the hat, which has 1. The boy and the finished ice cream react to taps and stand
 * apart from the drop pieces.
 */
export default dropLevel(
  velto_kfw_level675,
  {
    ask: '她也想吃冰激凌！',
    hint: '那顶帽子，倒过来看看。',
    answer: '点一下帽子，倒过来就是蛋筒；放上雪球，再给她。',
    praise: '她：怎么有股头发的味道？',
  },
  [
    thing('ball', [250, -310], { draw: 'circle', fill: '#fff', line: 5 }, 124, { z: 2 }),
    thing(
      'hat',
      [-230, -270],
      {
        draw: 'layers',
        layers: [
          {
            look: {
              draw: 'polygon',
              fill: '#e8a93a',
              points: [
                [0, 80],
                [58, -70],
                [-58, -70],
              ],
            },
            size: [130, 174],
          },
          {
            look: {
              draw: 'path',
              view: [100, 130],
              d: 'M30 60L78 108M18 96L40 120M70 60L22 108M82 96L60 120',
              fill: null,
              line: 4,
              stroke: '#b97028',
            },
            size: [110, 150],
            at: [0, -6],
          },
        ],
      },
      [130, 174],
      { z: 1 },
    ),
    thing('woman', [80, -20], 'woman-frowning', 290),
  ],
  [
    thing('boy', [-210, 250], 'boy', 200, { click: tap('clickMusic') }),
    thing('cream', [-100, 190], 'soft-ice-cream', 120, { click: tap('onBtn', 1) }),
  ],
);
