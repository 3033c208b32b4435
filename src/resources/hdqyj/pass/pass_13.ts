/*
 * Lays out the pass_13 level as scene data: a water tank over two side-by-side rooms, with a wide
 * passage underneath, all cut into rock. The four named boxes feed the rock's rooms, and tank also
 * shapes its basin, so the cavity and its water share one set of edges. Boxes read left, bottom,
 * right, top, with y growing upwards. Falls are placed by hand inside the pin openings that join
 * the rooms.
 */
import type { NodeData } from '../../../engine/scene-data.ts';
import { level } from '../../../hdqyj/kit/level.ts';
import { pin } from '../../../hdqyj/kit/pins.ts';
import { type Box, rock } from '../../../hdqyj/kit/rock.ts';
import { exit, foodNode, plant } from '../../../hdqyj/kit/things.ts';
import { basin, fall } from '../../../hdqyj/kit/water.ts';
import { pass_13 } from '../../../hdqyj/pass/pass_13.ts';

const tank: Box = [-185, 156, 165, 270];
/**
 * The well1 basin repeats this floor and both sides by hand but stops at y 40, 56 short of the
 * ceiling at 96.
 */
const larder: Box = [-185, -106, -35, 96];
const nest: Box = [16, -44, 166, 96];
const way: Box = [-374, -366, 362, -215];

/**
 * The const assertions keep 'circle' a literal type and at and size tuples; without them
 * TypeScript would infer string and number[].
 */
const hole = (x: number, y: number) => ({
  look: { draw: 'circle', fill: '#d98e3a', stroke: null } as const,
  at: [x, y] as const,
  size: [11, 9] as const,
});

/**
 * Its x of 91 is the middle of the nest, (16 + 166) / 2, and of the fall2 column, (67 + 115) / 2,
 * so all three move together.
 */
const sponge: NodeData = {
  name: 'sponge',
  at: [91, -15],
  size: [66, 66],
  look: {
    draw: 'layers',
    layers: [
      {
        look: {
          draw: 'path',
          d: 'M14 10Q24 0 34 5Q46 -1 55 10Q66 18 61 32Q67 46 56 55Q46 66 34 61Q20 67 11 56Q0 48 5 34Q-1 20 14 10Z',
          view: [66, 66],
          fill: ['#ffe08a', '#f7b84b'],
          line: 4,
        },
        size: [66, 66],
      },
      ...[hole(-14, 12), hole(8, 17), hole(17, 0), hole(-2, 1), hole(-17, -8), hole(7, -16)],
    ],
  },
};

/**
 * The openings of jg1 to jg4 must overlap the rooms on both sides of the rock. For jg1, y 60 to
 * 190 reaches 36 into the larder, whose top is 96, and 34 into the tank, whose bottom is 156. The
 * jg5 pin has no opening and limits of [0, 0]; its x of 215 is the middle of the slot, 194 to 236.
 */
export default level(
  pass_13,
  [
    plant('weed', [-330, -174], 110),
    plant('coral', [350, -174], 84),
    rock({
      blocks: [
        [-414, -412, 402, -172],
        [-232, -220, 212, 318],
      ],
      rooms: [tank, larder, nest, way],
      slots: [[194, -230, 236, -178]],
      sandy: [way],
    }),
    plant('star', [-10, 30], 40),
    basin('tank', tank, 0.8),
    basin('well1', [-185, -106, -35, 40], 0),
    basin('well2', [16, -44, 166, 50], 0),
    fall('fall1', [-134, -90, -86, 165]),
    fall('fall2', [67, -30, 115, 165]),
    fall('gush1', [-145, -340, -75, -110]),
    fall('gush2', [61, -340, 121, -50]),
    exit([-345, -294]),
    foodNode([-110, -70]),
    sponge,
    { name: 'box' },
    pin({ name: 'jg1', opens: [[-150, 60, -70, 190]], at: [-146, 126], length: 200, ring: 'left', limits: [-70, 0] }),
    pin({ name: 'jg2', opens: [[51, 60, 131, 190]], at: [127, 126], length: 200, ring: 'right', limits: [0, 70] }),
    pin({
      name: 'jg3',
      opens: [[-155, -240, -65, -80]],
      at: [-152, -122],
      length: 212,
      ring: 'left',
      limits: [-70, 0],
    }),
    pin({ name: 'jg4', opens: [[51, -240, 131, -20]], at: [183, -60], length: 292, ring: 'right', limits: [0, 120] }),
    pin({ name: 'jg5', at: [215, -196], length: 334, ring: 'top', limits: [0, 0] }),
  ],
  { at: [-13, 20], scale: 0.9 },
);
