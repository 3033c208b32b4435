/*
 * Lays out the scene for pass_37, where a stone rests above a ridge in the top room and can be let
 * down on either side. Below lie a middle room, then a cave and a second chamber, while a shaft on
 * the left leads to the way out.
 */
import { level } from '../../../hdqyj/kit/level.ts';
import { pin } from '../../../hdqyj/kit/pins.ts';
import { type Box, rock } from '../../../hdqyj/kit/rock.ts';
import { sharkNode } from '../../../hdqyj/kit/shark.ts';
import { exit, foodNode, plant, stone } from '../../../hdqyj/kit/things.ts';
import { pass_37 } from '../../../hdqyj/pass/pass_37.ts';

const wayOut: Box = [-300, -335, -85, -170];
const cave: Box = [-40, -326, 118, -58];
const hers: Box = [146, -290, 272, -58];

/**
 * pin1 at 52 and pin2 at 166 stand on either side of the ridge, which spans 61 to 157. pin4 starts
 * at -72 and slides right up to 335: its left end passes the cave opening after 164 and the other
 * after 324. The slots are centred at y 118 and -28, the heights of pin3 and pin4.
 */
export default level(
  pass_37,
  [
    plant('weed', [-190, 322], 120),
    plant('coral', [270, 322], 84),
    rock({
      blocks: [
        [-245, -110, 320, 330],
        [-345, -385, 320, 10],
      ],
      rooms: [[-200, 150, 262, 288], [-200, -300, -88, 250], wayOut, [-30, -10, 262, 95], cave, hers],
      slots: [
        [200, 96, 316, 140],
        [200, -50, 316, -6],
      ],
      sandy: [wayOut, cave, hers],
    }),
    plant('star', [-60, 40], 40),
    exit([-250, -267]),
    foodNode([-143, -165]),
    sharkNode([40, -217], 'left'),
    { name: 'box' },
    pin({ name: 'pin1', opens: [[-24, 70, 62, 175]], at: [52, 272], length: 250, ring: 'top', limits: [0, 170] }),
    pin({ name: 'pin2', opens: [[158, 70, 252, 175]], at: [166, 272], length: 250, ring: 'top', limits: [0, 140] }),
    pin({ name: 'pin3', at: [86, 118], length: 350, ring: 'left', limits: [0, 335] }),
    pin({
      name: 'pin4',
      opens: [
        [-12, -80, 92, 20],
        [158, -80, 252, 20],
      ],
      at: [96, -28],
      length: 336,
      ring: 'left',
      limits: [0, 335],
    }),
    {
      name: 'ridge',
      at: [109, 168],
      size: [96, 44],
      look: {
        draw: 'path',
        d: 'M0 44C24 42 28 2 48 2S72 42 96 44',
        view: [96, 44],
        fill: '#7485b8',
        line: 6,
      },
    },
    stone([109, 236]),
  ],
  { at: [25, 62] },
);
