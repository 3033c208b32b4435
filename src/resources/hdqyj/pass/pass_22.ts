/*
 * Lays out the pass_22 level as four equal rooms, two above two, with the food at the bottom left
 * and a shark at the bottom right. Water starts in the upper left room and has one gate, down to
 * the food's room. The long pin2 lies in the slot between the rows and has an opening over each
 * lower room, so a single pin governs both drops.
 */
import { level } from '../../../hdqyj/kit/level.ts';
import { pin } from '../../../hdqyj/kit/pins.ts';
import { rock } from '../../../hdqyj/kit/rock.ts';
import { sharkNode } from '../../../hdqyj/kit/shark.ts';
import { foodNode, plant } from '../../../hdqyj/kit/things.ts';
import { falling } from '../../../hdqyj/kit/water.ts';
import { pass_22 } from '../../../hdqyj/pass/pass_22.ts';

/**
 * The gate's from and to are indexes into basins, and heights follows the same order, so
 * reordering one means changing the others. The lower basin starts at -268, 40 above the room's
 * floor, and the falling leg ends at that same height. The middle of the neck, (-146 - 40) / 2 =
 * -93, matches the food and pin2's first opening; the second opening is centred on the shark's x
 * of 154.
 */
export default level(
  pass_22,
  [
    plant('weed', [-190, 366], 120),
    plant('coral', [250, 366], 84),
    rock({
      blocks: [[-275, -370, 335, 375]],
      rooms: [
        [-208, 42, 12, 312],
        [48, 42, 268, 312],
        [-208, -308, 12, -42],
        [48, -308, 268, -42],
      ],
      sandy: [
        [-208, -308, 12, -42],
        [48, -308, 268, -42],
      ],
      slots: [[-262, -20, 330, 20]],
    }),
    plant('star', [-240, -250], 44),
    falling('waterFall', {
      basins: [
        [-208, 42, 12, 312],
        [-208, -268, 12, -42],
      ],
      heights: [44, 0],
      gates: [{ from: 0, to: 1, neck: [-146, 8, -40, 54], legs: [['top', -130, -268, -56, 50]] }],
    }),
    foodNode([-93, -175]),
    sharkNode([154, -175], 'right'),
    { name: 'box' },
    pin({
      name: 'pin1',
      opens: [[-20, -260, 80, -110]],
      at: [30, -262],
      length: 340,
      ring: 'bottom',
      limits: [-260, 0],
    }),
    pin({
      name: 'pin2',
      opens: [
        [-150, -80, -36, 80],
        [97, -80, 211, 80],
      ],
      at: [0, 0],
      length: 500,
      ring: 'left',
      limits: [0, 470],
    }),
    pin({ name: 'pin3', opens: [[-20, 100, 80, 250]], at: [30, 262], length: 340, ring: 'top', limits: [0, 260] }),
  ],
  { at: [-34, 0], scale: 1.1 },
);
