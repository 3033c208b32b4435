/*
 * Lays out the pass_24 level: two rooms side by side at the bottom and a lava chamber above the
 * right one. A shaft leads from the lava straight down to the saw, which stands between the
 * dividing wall and the food.
 */
import { level } from '../../../hdqyj/kit/level.ts';
import { pin } from '../../../hdqyj/kit/pins.ts';
import { type Box, rock } from '../../../hdqyj/kit/rock.ts';
import { foodNode, plant, saw } from '../../../hdqyj/kit/things.ts';
import { basin, fall, steam } from '../../../hdqyj/kit/water.ts';
import { pass_24 } from '../../../hdqyj/pass/pass_24.ts';

const hers: Box = [-300, -305, -140, -120];
/**
 * The wall to the left is 48 wide, x -140 to -92, and pin1 stands at its middle, -116.
 */
const larder: Box = [-92, -305, 245, -120];

/**
 * The pin2 pin needs no opening because the shaft, y -160 to 90, already overlaps the lava chamber
 * and this larder. The shaft's middle, (-12 + 108) / 2 = 48, is the x of the stream, saw and
 * steam.
 */
export default level(
  pass_24,
  [
    plant('weed', [-290, -92], 120),
    plant('coral', [240, -92], 84),
    rock({
      blocks: [
        [-345, -355, 290, -85],
        [-72, -120, 168, 250],
      ],
      rooms: [hers, larder, [-30, 60, 126, 205], [-12, -160, 108, 90]],
      sandy: [hers, larder],
    }),
    plant('star', [146, -20], 44),
    basin('lava', [-30, 60, 126, 175], 1, { kind: 'lava' }),
    fall('stream', [8, -215, 88, 62], false, { kind: 'lava' }),
    saw([48, -238]),
    steam([48, -210]),
    foodNode([168, -212]),
    { name: 'box' },
    pin({
      name: 'pin1',
      opens: [[-160, -285, -70, -150]],
      at: [-116, -175],
      length: 260,
      ring: 'top',
      limits: [0, 190],
    }),
    pin({ name: 'pin2', at: [88, 40], length: 240, ring: 'right', limits: [0, 130] }),
  ],
  { at: [26, 40] },
);
