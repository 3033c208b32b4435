/*
 * Lays out the pass_19 level: two long corridors, one above the other, and a small attic holding a
 * heap of sand over the left part of the upper one. A neck in the rock leads from the attic down
 * to the wire, and the sand1 route follows it. The pin1 and pin8 openings join the corridors. The
 * food starts in the upper corridor, the bait and exit are in the lower one, and both have a
 * shark.
 */
import type { NodeData } from '../../../engine/scene-data.ts';
import { level } from '../../../hdqyj/kit/level.ts';
import { pin } from '../../../hdqyj/kit/pins.ts';
import { type Box, rock } from '../../../hdqyj/kit/rock.ts';
import { sharkNode } from '../../../hdqyj/kit/shark.ts';
import { bait, exit, foodNode, plant } from '../../../hdqyj/kit/things.ts';
import { basin, flowing } from '../../../hdqyj/kit/water.ts';
import type { Leg } from '../../../hdqyj/liquid.ts';
import { pass_19 } from '../../../hdqyj/pass/pass_19.ts';

const top: Box = [-640, 52, 725, 200];
/**
 * The rock above, from -62 to 52, is 114 thick. The pin1 and pin8 openings run from -90 to 80,
 * which takes them 28 into both corridors.
 */
const below: Box = [-640, -208, 725, -62];
/**
 * The heap fills x -288 to -212 in here, with pin3 at -304 and pin4 at -196, 16 clear of it on
 * either side.
 */
const attic: Box = [-430, 238, -160, 332];

/**
 * Wraps its legs in one outer array, so flowing receives a single route instead of several. Leg
 * order matters: sand1 leaves the heap along the attic floor, drops through the neck at x -384 to
 * -332, then spreads over the corridor floor around the wire.
 */
const sand = (i: number, ...legs: Leg[]): NodeData => flowing(`sand${i}`, [legs], { kind: 'sand', full: [] });

/**
 * Both sharks stand at x 308, between pin5 at 208 and the pair pin6 and pin7 at 402. The thunder
 * node shares the wire's x of -350 and starts both hidden and at opacity 0.
 */
export default level(pass_19, [
  plant('weed', [-560, 240], 110),
  plant('coral', [100, 240], 84),
  plant('weed', [600, 240], 110),
  rock({
    blocks: [
      [-685, -255, 770, 248],
      [-475, 120, -135, 375],
    ],
    rooms: [top, below, attic, [-400, 180, -315, 260]],
    sandy: [below],
  }),
  plant('star', [-300, -5], 44),
  { name: 'wire', at: [-350, 82], size: [124, 66], look: 'own/sea-wire' },
  basin('heap', [-288, 238, -212, 318], 1, { kind: 'sand' }),
  sand(1, ['right', -400, 238, -290, 262], ['top', -384, 52, -332, 262], ['bottom', -425, 52, -275, 118]),
  sand(2, ['left', -212, 238, -165, 290]),
  exit([640, -140]),
  bait([475, -135], 56),
  foodNode([470, 120]),
  sharkNode([308, 118], 'left'),
  sharkNode([308, -139], 'left'),
  {
    name: 'thunder',
    at: [-350, 124],
    size: [190, 150],
    opacity: 0,
    hidden: true,
    look: {
      draw: 'path',
      d: 'M95 0L104 44L150 12L126 56L190 62L134 82L170 134L112 104L95 150L78 104L20 134L56 82L0 62L64 56L40 12L86 44Z',
      view: [190, 150],
      fill: '#ffe066',
      line: 4,
    },
  },
  { name: 'box' },
  pin({ name: 'pin1', opens: [[-605, -90, -495, 80]], at: [-597, -4], length: 216, ring: 'left', limits: [-160, 0] }),
  pin({ name: 'pin2', at: [-112, 38], length: 504, ring: 'top', limits: [0, 530], pace: 2.2 }),
  pin({ name: 'pin3', at: [-304, 322], length: 176, ring: 'top', limits: [0, 145] }),
  pin({ name: 'pin4', at: [-196, 322], length: 176, ring: 'top', limits: [0, 70] }),
  pin({ name: 'pin5', at: [208, 38], length: 504, ring: 'top', limits: [0, 530], pace: 2.2 }),
  pin({ name: 'pin6', at: [402, 168], length: 244, ring: 'top', limits: [0, 190] }),
  pin({ name: 'pin7', at: [402, -172], length: 232, ring: 'bottom', limits: [-180, 0] }),
  pin({ name: 'pin8', opens: [[420, -90, 525, 80]], at: [443, -4], length: 200, ring: 'left', limits: [0, 180] }),
]);
