/*
 * Builds one stage as a flat list of scene nodes and hands it to level with pass_40, an offset and
 * a scale. Boxes read left, bottom, right, top. Rooms are cut out of the rock blocks, and a pin's
 * opens box spans the rock left between two rooms, so a room and the pins around it have to be
 * moved together.
 */
import { level } from '../../../hdqyj/kit/level.ts';
import { pin } from '../../../hdqyj/kit/pins.ts';
import { type Box, rock } from '../../../hdqyj/kit/rock.ts';
import { sharkNode } from '../../../hdqyj/kit/shark.ts';
import { exit, foodNode, padlock, plant } from '../../../hdqyj/kit/things.ts';
import { pass_40 } from '../../../hdqyj/pass/pass_40.ts';

const hers: Box = [-248, -392, -118, -245];
const shaft: Box = [-92, -392, 115, 392];
/**
 * Reaches x = -40 while the shaft begins at -92, so the two overlap by 52 and join without any pin
 * between them.
 */
const wayOut: Box = [-330, 257, -40, 392];

/**
 * pin1 shows how an opening is sized: hers ends at x = -118, the shaft starts at -92, and the
 * opens box from -130 to -75 reaches into both.
 */
export default level(
  pass_40,
  [
    plant('weed', [-230, -32], 120),
    plant('coral', [250, 385], 84),
    rock({
      blocks: [
        [-293, -438, 322, -35],
        [-142, -200, 322, 390],
        [-376, 208, 165, 438],
      ],
      rooms: [
        hers,
        shaft,
        wayOut,
        [-248, -180, -148, -78],
        [145, -345, 275, -205],
        [145, -172, 275, -45],
        [145, -10, 275, 125],
        [145, 162, 275, 330],
        [60, 185, 200, 310],
      ],
      sandy: [hers, wayOut],
    }),
    plant('star', [-118, 90], 40),
    exit([-276, 325]),
    foodNode([211, 50]),
    { name: 'lure', at: [-198, -160], children: [foodNode([0, 0])] },
    sharkNode([18, 270], 'left', 0, 0, 0.92),
    { name: 'box' },
    pin({
      name: 'pin1',
      opens: [[-130, -382, -75, -255]],
      at: [-106, -357],
      length: 240,
      ring: 'bottom',
      limits: [-130, 0],
    }),
    pin({
      name: 'pin2',
      opens: [[100, -322, 160, -224]],
      at: [130, -345],
      length: 264,
      ring: 'bottom',
      limits: [0, 0],
    }),
    pin({
      name: 'pin3',
      opens: [[160, -230, 260, -150]],
      at: [250, -188],
      length: 200,
      ring: 'right',
      limits: [0, 120],
    }),
    pin({ name: 'pin4', opens: [[160, -70, 260, 10]], at: [250, -28], length: 200, ring: 'right', limits: [0, 120] }),
    pin({ name: 'pin5', opens: [[160, 100, 260, 180]], at: [250, 143], length: 200, ring: 'right', limits: [0, 120] }),
    pin({
      name: 'pin6',
      opens: [[-242, -270, -154, -150]],
      at: [-237, -212],
      length: 188,
      ring: 'left',
      limits: [-115, 0],
    }),
    padlock('lock', [130, -420]),
  ],
  { at: [20, -2], scale: 0.85 },
);
