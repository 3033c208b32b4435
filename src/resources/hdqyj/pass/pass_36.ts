/*
 * Lays out the scene for pass_36 as two columns of rooms with a wall from 2 to 40 between them.
 * Two upright pins stand in that wall and three level ones lie across the floors, each with an
 * opening that joins two rooms.
 */
import { level } from '../../../hdqyj/kit/level.ts';
import { pin } from '../../../hdqyj/kit/pins.ts';
import { type Box, rock } from '../../../hdqyj/kit/rock.ts';
import { fishNode, sharkNode } from '../../../hdqyj/kit/shark.ts';
import { exit, foodNode, plant } from '../../../hdqyj/kit/things.ts';
import { pass_36 } from '../../../hdqyj/pass/pass_36.ts';

const larder: Box = [40, -282, 238, -118];
const wayOut: Box = [-350, -282, 2, -118];

/**
 * Travel has to carry a pin clear of its own opening. pin1 spans -52 to 378, and raising it by 150
 * puts its lower end at 98, above the opening's top at 84. pin4 sinks by 210, from a top of -110
 * to -320, below its opening at -256. The slot from 8 to 34 is centred on pin1 at x 21.
 */
export default level(
  pass_36,
  [
    plant('weed', [-180, 162], 120),
    plant('coral', [200, 342], 84),
    rock({
      blocks: [
        [-242, -335, 290, 170],
        [-40, 100, 290, 350],
        [-388, -335, 0, -106],
      ],
      rooms: [[40, 142, 238, 298], [40, -52, 238, 108], larder, wayOut, [-190, -52, 2, 108]],
      sandy: [larder, wayOut],
      slots: [[8, 90, 34, 346]],
    }),
    exit([-322, -206]),
    foodNode([137, -205]),
    sharkNode([-94, -195], 'left'),
    fishNode([137, 30], 0x7cc4f0),
    fishNode([-94, 30], 0xff8a80),
    { name: 'brawl', size: [230, 190], hidden: true, look: 'own/sea-fight' },
    { name: 'box' },
    pin({ name: 'pin1', opens: [[-20, -28, 62, 84]], at: [21, 163], length: 430, ring: 'top', limits: [0, 150] }),
    pin({
      name: 'pin2',
      opens: [[78, 88, 204, 162]],
      at: [197, 125],
      length: 270,
      ring: 'right',
      limits: [0, 175],
      pace: 2.2,
    }),
    pin({
      name: 'pin3',
      opens: [[78, -140, 204, -30]],
      at: [197, -85],
      length: 270,
      ring: 'right',
      limits: [0, 210],
      pace: 2.2,
    }),
    pin({
      name: 'pin4',
      opens: [[-20, -256, 62, -144]],
      at: [21, -245],
      length: 270,
      ring: 'bottom',
      limits: [-210, 0],
    }),
    pin({
      name: 'pin5',
      opens: [[-158, -140, -32, -30]],
      at: [-151, -85],
      length: 270,
      ring: 'left',
      limits: [-210, 0],
      pace: 2.2,
    }),
  ],
  { at: [33, 0] },
);
