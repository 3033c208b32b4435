import { level } from '../../../hdqyj/kit/level.ts';
import { pin } from '../../../hdqyj/kit/pins.ts';
import { type Box, rock } from '../../../hdqyj/kit/rock.ts';
import { exit, foodNode, hand, plant } from '../../../hdqyj/kit/things.ts';
import { falling } from '../../../hdqyj/kit/water.ts';
import { pass_1 } from '../../../hdqyj/pass/pass_1.ts';

const tank: Box = [-105, 124, 105, 330];
const hers: Box = [-105, -186, 105, 92];
const wayOut: Box = [-384, -356, 105, -214];

export default level(
  pass_1,
  [
    plant('weed', [-330, -164], 150),
    plant('coral', [-232, -164], 110),
    plant('weed', [60, 384], 84),
    plant('coral', [-40, 388], 70),
    rock({
      blocks: [
        [-165, -408, 152, 392],
        [-404, -408, 152, -160],
      ],
      rooms: [tank, hers, wayOut],
      sandy: [wayOut],
    }),
    plant('star', [130, 0], 44),
    plant('weed', [-236, -326], 64),
    plant('shell', [-150, -334], 34),
    plant('coral', [72, -324], 56),
    falling('shui', {
      basins: [tank, hers, [-384, -324, 105, -214]],
      heights: [150, 0, 0],
      gates: [
        { from: 0, to: 1, neck: [-56, 114, 56, 136], legs: [['top', -40, -186, 40, 130]] },
        { from: 1, to: 2, neck: [-60, -194, 60, -174], legs: [['top', -44, -324, 44, -180]] },
      ],
    }),
    exit([-326, -264]),
    foodNode([0, 160]),
    { name: 'box' },
    pin({
      name: 'jg1',
      opens: [[-62, 70, 62, 150]],
      at: [48, 108],
      length: 330,
      ring: 'right',
      limits: [0, 250],
      pace: 2.6,
    }),
    pin({
      name: 'jg2',
      opens: [[-66, -240, 66, -160]],
      at: [48, -200],
      length: 330,
      ring: 'right',
      limits: [0, 250],
      pace: 2.6,
    }),
    hand('shouzhi', [182, 108]),
  ],
  { at: [62, 10], scale: 1.05 },
);
