import { level } from '../../../hdqyj/kit/level.ts';
import { pin } from '../../../hdqyj/kit/pins.ts';
import { type Box, rock } from '../../../hdqyj/kit/rock.ts';
import { exit, foodNode, plant } from '../../../hdqyj/kit/things.ts';
import { basin, flowing } from '../../../hdqyj/kit/water.ts';
import { pass_6 } from '../../../hdqyj/pass/pass_6.ts';

const tank: Box = [42, 146, 232, 300];
const upper: Box = [42, -106, 232, 50];
const floor: Box = [-368, -334, 232, -180];

export default level(
  pass_6,
  [
    plant('coral', [-330, -134], 90),
    plant('weed', [190, 342], 120),
    rock({
      blocks: [
        [-228, -380, 272, 345],
        [-404, -380, 0, -134],
      ],
      rooms: [tank, upper, floor, [-188, 112, -42, 270], [-165, -240, -65, 150]],
      slots: [
        [-205, 78, 262, 122],
        [-46, -164, 262, -120],
        [-32, -200, 12, 62],
      ],
      sandy: [floor],
    }),
    plant('star', [-200, 20], 40),
    basin('tank', tank, 0.75, { kind: 'poison' }),
    flowing(
      'poison',
      [
        [
          ['bottom', 92, -128, 174, -90],
          ['bottom', 42, -106, 232, -46],
        ],
        [['bottom', 8, -334, 232, -270]],
        [['right', -368, -334, 20, -270]],
      ],
      { kind: 'poison', full: [] },
    ),
    flowing('stream', [[['top', 94, -90, 148, 155]], [['top', 108, -320, 160, -70]]], {
      kind: 'poison',
      full: [],
      pace: 5,
    }),
    exit([-330, -262]),
    foodNode([-115, 146]),
    { name: 'box' },
    pin({ name: 'pin1', opens: [[76, 20, 166, 180]], at: [106, 100], length: 270, ring: 'right', limits: [0, 180] }),
    pin({ name: 'pin2', opens: [[86, -220, 180, -80]], at: [106, -142], length: 270, ring: 'right', limits: [0, 212] }),
    pin({ name: 'pin3', at: [-10, -220], length: 218, ring: 'top', limits: [0, 0] }),
    pin({ name: 'pin4', at: [-78, 100], length: 198, ring: 'right', limits: [0, 0] }),
  ],
  { at: [-26, 20], scale: 0.86 },
);
