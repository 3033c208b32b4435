/*
 * Sets up an archery scene with a target above, a bow and arrow below it and a firing key; the
 * answer enlarges the target before shooting.
 */
import { RED, type Shape } from '../../../../engine/look/shapes.ts';
import { key, level, thing, YELLOW } from '../../../../levels/forms/scene.ts';
import { velto_kfw_level358 } from '../../../../levels/velto_kfw_level358.ts';

/**
 * The discs go from largest to smallest because later layers lie over earlier ones. Indexes 0 and
 * 2 are RED, 1 and 3 white, so the 90-wide centre is white.
 */
const TARGET: Shape = {
  draw: 'layers',
  layers: [360, 270, 180, 90].map((size, i) => ({
    look: { draw: 'circle', fill: i % 2 ? '#fff' : RED },
    size: [size, size],
  })),
};

/**
 * The 'touch' node has no look and shares the target's centre, but at 520 by 400 it extends past
 * the 360-wide target. The arrow's anchor [0.5, 0] puts its origin at one end of its 220 length
 * instead of the middle.
 */
export default level(
  velto_kfw_level358,
  {
    ask: '射中靶心。',
    hint: '靶子太小？放大看看。',
    answer: '用两根手指把靶子撑大，再按发射。',
    praise: '箭法没变准，是靶子变胖了。',
  },
  [
    { name: 'touch', at: [0, 230], size: [520, 400] },
    thing('target', [0, 230], TARGET, 360),
    thing(
      'bow',
      [0, -150],
      { draw: 'path', d: 'M5 60Q100 -40 195 60M5 60L195 60', view: [200, 64], fill: null, line: 8 },
      [360, 110],
    ),
    thing(
      'arrow',
      [0, -260],
      {
        draw: 'layers',
        layers: [
          {
            look: {
              draw: 'line',
              points: [
                [0, -100],
                [0, 90],
              ],
              line: 9,
              stroke: '#a9745b',
            },
            size: [60, 220],
          },
          {
            look: {
              draw: 'polygon',
              points: [
                [-18, -16],
                [18, -16],
                [0, 22],
              ],
              fill: RED,
            },
            size: [60, 60],
            at: [0, 84],
          },
        ],
      },
      [60, 220],
      { anchor: [0.5, 0] },
    ),
    key('shootBtn', [0, -360], '发射', null, [240, 100], YELLOW),
  ],
);
