/*
 * Lays out the scene for pass_29, where the rooms overlap one another and the pins therefore need
 * no openings of their own. A polygon room in the middle links the left rooms, the right room and
 * a shaft below.
 */
import { level } from '../../../hdqyj/kit/level.ts';
import { pin } from '../../../hdqyj/kit/pins.ts';
import { rock } from '../../../hdqyj/kit/rock.ts';
import { sharkNode } from '../../../hdqyj/kit/shark.ts';
import { exit, foodNode, plant, stone } from '../../../hdqyj/kit/things.ts';
import { pass_29 } from '../../../hdqyj/pass/pass_29.ts';

/**
 * Moving a room edge can cut the route: the polygon reaches 150 while the right room starts at
 * 140, so only 10 units join them. The polygon's upper pocket holds the stone at [95, 276], and
 * its sloping sides lead down and to the left. The second sandy strip starts at -9, the right edge
 * of the shaft.
 */
export default level(
  pass_29,
  [
    plant('weed', [-300, 186], 120),
    plant('coral', [300, 186], 90),
    rock({
      blocks: [
        [-385, -295, 376, 192],
        [-140, -430, 34, -200],
        [-8, 100, 198, 378],
      ],
      rooms: [
        [-348, -245, -205, 0],
        [-348, -62, -120, 145],
        [140, -245, 334, -78],
        [
          [-150, -245],
          [150, -245],
          [150, 30],
          [45, 112],
          [150, 218],
          [150, 332],
          [42, 332],
          [42, 258],
          [-85, 145],
          [-150, 145],
        ],
        [-113, -385, -9, -200],
      ],
      sandy: [
        [-348, -245, -205, -78],
        [-9, -245, 334, -78],
      ],
    }),
    plant('star', [250, 60], 44),
    exit([262, -177]),
    foodNode([208, -195]),
    sharkNode([50, -160], 'left'),
    { name: 'box' },
    pin({ name: 'pin1', at: [147, 216], length: 210, ring: 'right', limits: [0, 100] }),
    pin({ name: 'pin2', at: [-165, -112], length: 526, ring: 'bottom', limits: [-270, 0] }),
    pin({ name: 'pin3', at: [-306, -88], length: 216, ring: 'left', limits: [-180, 0] }),
    pin({ name: 'pin4', at: [157, -217], length: 298, ring: 'bottom', limits: [-255, 0] }),
    stone([95, 276]),
  ],
  { at: [18, 40], scale: 0.88 },
);
