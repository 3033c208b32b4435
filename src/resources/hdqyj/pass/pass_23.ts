/*
 * Lays out the pass_23 level: a tall room on the left, a stone's room above the shark's room on
 * the right, and a long room below with the food and the exit. The three pins control how these
 * rooms connect, and pin3 slides in a slot under both upper columns.
 */
import { level } from '../../../hdqyj/kit/level.ts';
import { pin, slider } from '../../../hdqyj/kit/pins.ts';
import { rock } from '../../../hdqyj/kit/rock.ts';
import { sharkNode } from '../../../hdqyj/kit/shark.ts';
import { exit, foodNode, hand, keys, plant, stone } from '../../../hdqyj/kit/things.ts';
import { pass_23 } from '../../../hdqyj/pass/pass_23.ts';

/**
 * The stone, pin2's opening and the shark share x -5, so the stone is directly above the shark
 * once that opening is clear. The pin3 openings cut the floors of the left room and the shark's
 * room, and its y of -105 is the middle of the slot, -133 to -77.
 */
export default level(pass_23, [
  plant('weed', [-250, 246], 120),
  plant('coral', [230, -98], 90),
  rock({
    blocks: [
      [-310, -395, 160, 255],
      [-310, -395, 280, -90],
    ],
    rooms: [
      [-255, -62, -100, 200],
      [-70, -62, 104, 56],
      [-70, 96, 104, 200],
      [-255, -340, 225, -148],
    ],
    sandy: [[-255, -340, 225, -148]],
    slots: [[-300, -133, 260, -77]],
  }),
  exit([160, -255]),
  foodNode([-60, -255]),
  sharkNode([-5, -8], 'left', 66),
  { name: 'box' },
  pin({ name: 'pin1', opens: [[-130, -40, -40, 50]], at: [-85, 125], length: 350, ring: 'top', limits: [0, 150] }),
  pin({ name: 'pin2', opens: [[-60, 30, 50, 120]], at: [70, 76], length: 280, ring: 'right', limits: [0, 220] }),
  stone([-5, 132]),
  slider({
    name: 'pin3',
    opens: [
      [-215, -190, -105, -20],
      [-50, -190, 60, -20],
    ],
    at: [-75, -105],
    length: 300,
    sockets: [-115, 115],
  }),
  keys([40, 345], 1),
  hand('shouzhi', [40, 345]),
]);
