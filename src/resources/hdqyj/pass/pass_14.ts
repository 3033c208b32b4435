/*
 * Lays out the pass_14 level: two small pockets at the top, a wide room across the middle and two
 * large rooms below. The food starts in the right pocket and the stone in the left one. Each side
 * forms a column joined by openings, pin1 and pin2 on the right, pin4 and pin5 on the left, while
 * pin3 stands between the lower rooms.
 */
import { level } from '../../../hdqyj/kit/level.ts';
import { pin } from '../../../hdqyj/kit/pins.ts';
import { type Box, rock } from '../../../hdqyj/kit/rock.ts';
import { sharkNode } from '../../../hdqyj/kit/shark.ts';
import { exit, foodNode, plant, stone } from '../../../hdqyj/kit/things.ts';
import { pass_14 } from '../../../hdqyj/pass/pass_14.ts';

const wayOut: Box = [-275, -345, 0, -112];
/**
 * Leaves a wall 46 wide between x 0 and 46. The pin3 node stands at its middle, x 23, and its
 * opening from -20 to 66 reaches 20 into both rooms.
 */
const hers: Box = [46, -345, 315, -112];

export default level(
  pass_14,
  [
    plant('weed', [-190, 262], 110),
    plant('coral', [250, 262], 84),
    rock({
      blocks: [
        [-325, -395, 365, 70],
        [-232, 20, 332, 270],
      ],
      rooms: [wayOut, hers, [-225, -62, 300, 42], [-172, 96, -52, 222], [147, 96, 267, 222]],
      sandy: [wayOut, hers],
    }),
    plant('star', [46, 150], 44),
    exit([-230, -277]),
    foodNode([207, 134]),
    sharkNode([204, -66], 'left', 0, 50),
    stone([-112, 140]),
    { name: 'box' },
    pin({ name: 'pin1', opens: [[157, 20, 257, 120]], at: [252, 70], length: 226, ring: 'right', limits: [0, 200] }),
    pin({ name: 'pin2', opens: [[142, -140, 272, -30]], at: [262, -87], length: 266, ring: 'right', limits: [0, 200] }),
    pin({
      name: 'pin3',
      opens: [[-20, -320, 66, -160]],
      at: [23, -290],
      length: 280,
      ring: 'bottom',
      limits: [-190, 0],
    }),
    pin({ name: 'pin4', opens: [[-162, 20, -62, 120]], at: [-154, 70], length: 226, ring: 'left', limits: [-220, 0] }),
    pin({
      name: 'pin5',
      opens: [[-172, -140, -52, -30]],
      at: [-202, -87],
      length: 326,
      ring: 'left',
      limits: [-230, 0],
    }),
  ],
  { at: [-12, 40], scale: 0.95 },
);
