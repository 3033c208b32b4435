/*
 * Draws three coloured shapes below three dashed frames for a sorting puzzle with one frame that
 * takes two shapes. Fill marks a piece, while a cream fill with a dash marks a frame.
 */
import { dropLevel } from '../../../../levels/forms/drop.ts';
import { BLUE, CREAM, GREEN, thing, YELLOW } from '../../../../levels/forms/scene.ts';
import { velto_kfw_level486 } from '../../../../levels/velto_kfw_level486.ts';

/**
 * One dash pattern for the frames, so they look alike.
 */
const dash = [14, 12];
const triangle = [
  [0, 80],
  [92, -80],
  [-92, -80],
] as const;

/**
 * item4 nests a circle outline inside a square one, which is the clue that square and circle share
 * it. Each piece is slightly smaller than its outline: 190 against 200 for the square, 130 against
 * 138 for the circle. The pieces carry z 1 so that they stay above the frames listed after them.
 * The pentagon, item6, matches none of the pieces.
 */
export default dropLevel(
  velto_kfw_level486,
  {
    ask: '把图形放到对应的框里！',
    hint: '有个框，能住两位。',
    answer: '三角形放进三角框，方块和圆都放进第一个框。',
    praise: '合租省一半房租，懂行。',
  },
  [
    thing('item1', [-230, -280], { draw: 'box', fill: BLUE, radius: 6 }, 190, { z: 1 }),
    thing('item2', [0, -280], { draw: 'polygon', fill: GREEN, points: triangle }, [200, 180], { z: 1 }),
    thing('item3', [230, -280], { draw: 'circle', fill: YELLOW }, 130, { z: 1 }),
    thing(
      'item4',
      [-230, 150],
      {
        draw: 'layers',
        layers: [
          { look: { draw: 'box', fill: CREAM, dash, radius: 6 }, size: [200, 200] },
          { look: { draw: 'circle', fill: CREAM, dash }, size: [138, 138] },
        ],
      },
      200,
    ),
    thing('item5', [0, 150], { draw: 'polygon', fill: CREAM, dash, points: triangle }, [206, 186]),
    thing(
      'item6',
      [230, 150],
      {
        draw: 'polygon',
        fill: CREAM,
        dash,
        points: [
          [0, 92],
          [95, 28],
          [60, -86],
          [-60, -86],
          [-95, 28],
        ],
      },
      200,
    ),
  ],
);
