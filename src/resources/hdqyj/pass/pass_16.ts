/*
 * Lays out the pass_16 level: a long passage with two springs on its ceiling, a pit and a shark's
 * lair below. The pieces of a spring are spread over the list: block, rooms and slot go to the
 * rock, the water is a node of its own, and the mouth sets the top of a fall. The pit hands over
 * its block, rooms and urchins in the same way.
 */
import { level } from '../../../hdqyj/kit/level.ts';
import { pin } from '../../../hdqyj/kit/pins.ts';
import { pit, spring } from '../../../hdqyj/kit/rapids.ts';
import { type Box, rock } from '../../../hdqyj/kit/rock.ts';
import { sharkNode } from '../../../hdqyj/kit/shark.ts';
import { foodNode, plant } from '../../../hdqyj/kit/things.ts';
import { fall } from '../../../hdqyj/kit/water.ts';
import { pass_16 } from '../../../hdqyj/pass/pass_16.ts';

const way: Box = [-618, -46, 424, 102];
/**
 * Centred on x 203 like the second spring, so fall2 comes down the shaft at x 150 to 256 and ends
 * at -280, 18 below this ceiling.
 */
const lair: Box = [98, -376, 308, -262];
/**
 * Built on the passage's ceiling, so changing way moves both springs. The x is repeated by hand in
 * fall1, whose middle is (-278 - 208) / 2 = -243.
 */
const first = spring(-243, way[3]);
const second = spring(203, way[3]);

export default level(
  pass_16,
  [
    plant('coral', [-600, 144], 84),
    plant('weed', [-30, 144], 120),
    rock({
      blocks: [[-666, -94, 472, 150], pit.block, [50, -424, 356, -60], first.block, second.block],
      rooms: [way, ...pit.rooms, lair, ...first.rooms, ...second.rooms, [150, -320, 256, 0]],
      slots: [first.slot, second.slot, [106, -271, 340, -227]],
    }),
    plant('star', [84, -190], 44),
    first.water,
    second.water,
    fall('fall1', [-278, -345, -208, first.mouth], true),
    fall('fall2', [168, -280, 238, second.mouth], true),
    ...pit.urchins,
    foodNode([380, 15]),
    sharkNode([203, -310], 'left', 0, 0, 0.72),
    { name: 'box' },
    pin({ name: 'pin1', at: [-402, 208], length: 220, ring: 'left', limits: [0, 160] }),
    pin({ name: 'pin2', at: [-430, 64], length: 222, ring: 'top', limits: [0, 360], pace: 2 }),
    pin({ name: 'pin3', at: [364, 208], length: 220, ring: 'right', limits: [-160, 0] }),
    pin({ name: 'pin4', at: [374, -249], length: 220, ring: 'right', limits: [-165, 0] }),
  ],
  { at: [25, 0], scale: 1.05 },
);
