/*
 * Lays out the scene for pass_30 as two rooms, one over the other, joined by a four-point shaft
 * that overlaps both, so the pins need no openings.
 */
import { level } from '../../../hdqyj/kit/level.ts';
import { pin } from '../../../hdqyj/kit/pins.ts';
import { type Box, rock } from '../../../hdqyj/kit/rock.ts';
import { sharkNode } from '../../../hdqyj/kit/shark.ts';
import { exit, foodNode, plant, saw } from '../../../hdqyj/kit/things.ts';
import { pass_30 } from '../../../hdqyj/pass/pass_30.ts';

/**
 * The shaft must keep reaching above -72 and below -225, or the two rooms lose their link.
 */
const above: Box = [-285, -72, 285, 80];
const below: Box = [-285, -378, 115, -225];

/**
 * pin1 spans -482 to 84 and crosses both rooms; its travel of 520 brings the top to -436, under
 * the lower floor at -378. A shorter travel could leave it standing in the way.
 */
export default level(
  pass_30,
  [
    plant('weed', [-220, 120], 110),
    plant('coral', [250, 120], 84),
    rock({
      blocks: [
        [-330, -118, 330, 126],
        [-330, -425, 148, 0],
      ],
      rooms: [
        above,
        below,
        [
          [-48, -310],
          [115, -310],
          [115, 0],
          [-48, 0],
        ],
      ],
      sandy: [below],
    }),
    plant('star', [-240, -150], 44),
    exit([-230, -310]),
    foodNode([214, -5]),
    { ...saw([-97, -26]), scale: 0.75 },
    sharkNode([30, -290], 'right'),
    { name: 'box' },
    pin({ name: 'pin1', at: [-141, -199], length: 566, ring: 'bottom', limits: [-520, 0], pace: 2 }),
    pin({ name: 'pin2', at: [160, -48], length: 265, ring: 'bottom', limits: [-205, 0] }),
  ],
  { at: [-20, 130], scale: 1.05 },
);
