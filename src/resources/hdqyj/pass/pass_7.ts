import { level } from '../../../hdqyj/kit/level.ts';
import { pin } from '../../../hdqyj/kit/pins.ts';
import { type Box, rock } from '../../../hdqyj/kit/rock.ts';
import { exit, plant } from '../../../hdqyj/kit/things.ts';
import { flowing } from '../../../hdqyj/kit/water.ts';
import { wheelNode, wheelRoom } from '../../../hdqyj/kit/wheel.ts';
import type { Leg } from '../../../hdqyj/liquid.ts';
import { pass_7 } from '../../../hdqyj/pass/pass_7.ts';

const hers: Box = [-235, -340, -28, -182];
const right: Box = [48, -340, 262, -165];
const under: Box = [48, -118, 262, 112];
const wayOut: Box = [-345, -35, -28, 112];

const MIDDLE = [154, 268] as const;
const filled = ([left, bottom, end]: Box, height = 56): Leg => ['bottom', left, bottom, end, bottom + height];

export default level(
  pass_7,
  [
    plant('weed', [-300, 142], 120),
    plant('coral', [-150, 142], 84),
    rock({
      blocks: [
        [-390, -80, 310, 150],
        [-285, -388, 310, -40],
        [-16, 100, 324, 440],
      ],
      rooms: [hers, right, under, wayOut, wheelRoom(MIDDLE), [112, 90, 196, 170]],
      sandy: [hers, right],
    }),
    flowing(
      'poison',
      [
        [filled(hers)],
        [['top', 134, -335, 174, -120], filled(right)],
        [filled(under)],
        [['right', -60, -32, 60, 0], filled(wayOut)],
      ],
      { kind: 'poison', full: [] },
    ),
    exit([-300, 33]),
    { name: 'snack', at: [-196, -2], size: [50, 62], look: 'own/sea-jar' },
    wheelNode(MIDDLE, 195, 96),
    flowing('pour', [[['top', 134, -110, 174, 190]]], { kind: 'poison', full: [], pace: 5 }),
    { name: 'box' },
    pin({
      name: 'pin1',
      opens: [[-185, -200, -95, -15]],
      at: [-196, -108],
      length: 240,
      ring: 'left',
      limits: [-175, 0],
    }),
    pin({
      name: 'pin2',
      opens: [[-50, -318, 70, -205]],
      at: [10, -308],
      length: 232,
      ring: 'bottom',
      limits: [-160, 0],
    }),
    pin({
      name: 'pin3',
      opens: [[106, -190, 202, -95]],
      at: [222, -141],
      length: 250,
      ring: 'right',
      limits: [0, 140],
    }),
    pin({ name: 'pin4', opens: [[-50, -25, 70, 92]], at: [10, 76], length: 232, ring: 'top', limits: [0, 145] }),
  ],
  { at: [36, 0], scale: 0.92 },
);
