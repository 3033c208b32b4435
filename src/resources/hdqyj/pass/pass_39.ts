/*
 * Lays out the scene for pass_39 as a lock puzzle cut into a single block. Colours tie the pins to
 * the padlocks: a pin's opensLock value matches the colour of the locks it goes with, and each
 * lock sits on another pin. The boxes in low serve both as rooms and as sandy floors.
 */
import { level } from '../../../hdqyj/kit/level.ts';
import { pin } from '../../../hdqyj/kit/pins.ts';
import { type Box, rock } from '../../../hdqyj/kit/rock.ts';
import { sharkNode } from '../../../hdqyj/kit/shark.ts';
import { exit, foodNode, padlock, plant } from '../../../hdqyj/kit/things.ts';
import { pass_39 } from '../../../hdqyj/pass/pass_39.ts';

const wayOut: Box = [-325, 40, -98, 205];
const low: Box[] = [
  [-8, -228, 140, -62],
  [162, -228, 312, -62],
];

/**
 * Following the colours, pin1 matches lock5 on pin5, pin5 matches lock2 and lock3 on pin2 and
 * pin3, and pin3 matches lock4 on pin4. Changing a colour in one place breaks that chain. The
 * slots are centred on pin1, pin5, pin4 and pin3 in that order; pin2 at x 151 instead stands in
 * the wall between 140 and 162.
 */
export default level(
  pass_39,
  [
    plant('weed', [-240, 282], 120),
    plant('coral', [240, 282], 84),
    rock({
      blocks: [[-358, -312, 345, 290]],
      rooms: [wayOut, [-8, 40, 140, 205], [162, 40, 312, 205], ...low],
      sandy: [wayOut, ...low],
      slots: [
        [-72, -300, -44, 280],
        [-46, 230, 340, 260],
        [-60, -26, 340, 4],
        [-214, -300, -186, -20],
      ],
    }),
    plant('star', [-130, -170], 44),
    exit([-290, 112]),
    foodNode([-160, 115]),
    sharkNode([66, 121], 'left'),
    { name: 'box' },
    pin({
      name: 'pin1',
      opensLock: '#9be7c4',
      opens: [[-130, 62, 20, 186]],
      at: [-58, 18],
      length: 624,
      ring: 'top',
      limits: [0, 500],
      pace: 2.2,
    }),
    pin({
      name: 'pin2',
      opens: [
        [110, 62, 190, 186],
        [110, -206, 190, -84],
      ],
      at: [151, -65],
      length: 560,
      ring: 'bottom',
      limits: [-500, 0],
      pace: 2.2,
    }),
    pin({
      name: 'pin3',
      opensLock: '#9bdcff',
      at: [-200, -190],
      length: 320,
      ring: 'bottom',
      limits: [-320, 0],
      pace: 2.2,
    }),
    pin({
      name: 'pin4',
      opens: [
        [18, -90, 114, 70],
        [190, -90, 286, 70],
      ],
      at: [140, -11],
      length: 380,
      ring: 'left',
      limits: [0, 400],
    }),
    pin({ name: 'pin5', opensLock: '#ff9fb2', at: [272, 245], length: 150, ring: 'right', limits: [-250, 0] }),
    padlock('lock2', [151, -278], false, '#ff9fb2'),
    padlock('lock3', [-200, -270], false, '#ff9fb2'),
    padlock('lock4', [46, -11], false, '#9bdcff'),
    padlock('lock5', [262, 245], false, '#9be7c4'),
  ],
  { at: [0, -10] },
);
