/*
 * Lays out the pass_25 level as four rooms, two above two, with poison starting in the upper right
 * one and the food in the upper left. The poison can go down or sideways from its source, and both
 * branches can end in the goal at the lower left. The falling call describes the rooms as basins
 * and the ways between them as gates, while a pin stands at each gate.
 */
import { level } from '../../../hdqyj/kit/level.ts';
import { pin } from '../../../hdqyj/kit/pins.ts';
import { type Box, rock } from '../../../hdqyj/kit/rock.ts';
import { foodNode, plant } from '../../../hdqyj/kit/things.ts';
import { bubbles, falling } from '../../../hdqyj/kit/water.ts';
import { pass_25 } from '../../../hdqyj/pass/pass_25.ts';

const hers: Box = [44, -320, 250, -105];
/**
 * Bottom of the measure for the sideways gate: its sill of 80 above this floor at -60 gives y 20,
 * the lower edge of both the first leg and the pin2 opening.
 */
const source: Box = [44, -60, 250, 170];
const shelf: Box = [-195, -60, 10, 170];
const goal: Box = [-195, -320, 10, -105];

/**
 * Gates refer to basins by index, and heights uses the same order: 0 is the source, 1 hers, 2 the
 * shelf and 3 the goal. Reordering the basins would redirect the poison. The lower sideways gate
 * follows the same sum, -320 + 36 = -284, which is where its first leg starts. Gates straight down
 * have a neck instead of a sill, kept inside the pin's opening: 92 to 203 within pin3's 85 to 210.
 */
export default level(
  pass_25,
  [
    plant('coral', [-150, 222], 84),
    plant('weed', [240, 222], 110),
    rock({
      blocks: [[-250, -380, 305, 230]],
      rooms: [hers, source, shelf, goal],
      sandy: [hers, goal],
    }),
    plant('star', [278, 100], 44),
    falling('poison', {
      kind: 'poison',
      basins: [source, hers, shelf, goal],
      heights: [190, 0, 0, 0],
      gates: [
        { from: 0, to: 1, neck: [92, -76, 203, -48], legs: [['top', 112, -320, 182, -50]] },
        {
          from: 0,
          to: 2,
          sill: 80,
          legs: [
            ['right', -34, 20, 60, 66],
            ['top', -60, -60, -16, 56],
          ],
        },
        { from: 2, to: 3, neck: [-143, -76, -27, -48], legs: [['top', -122, -320, -50, -50]] },
        {
          from: 1,
          to: 3,
          sill: 36,
          legs: [
            ['right', -34, -284, 60, -244],
            ['top', -60, -320, -16, -250],
          ],
        },
      ],
    }),
    bubbles('duye0', hers),
    bubbles('duye1', source, false),
    bubbles('duye2', shelf),
    bubbles('duye3', goal),
    foodNode([-84, -37]),
    { name: 'box' },
    pin({
      name: 'pin1',
      opens: [[-150, -140, -20, -30]],
      at: [-136, -84],
      length: 290,
      ring: 'left',
      limits: [-170, 0],
    }),
    pin({ name: 'pin2', opens: [[-20, 20, 74, 120]], at: [27, 145], length: 270, ring: 'top', limits: [0, 120] }),
    pin({ name: 'pin3', opens: [[85, -140, 210, -30]], at: [200, -84], length: 270, ring: 'right', limits: [0, 140] }),
    pin({
      name: 'pin4',
      opens: [[-20, -285, 74, -145]],
      at: [27, -282],
      length: 290,
      ring: 'bottom',
      limits: [-290, 0],
    }),
  ],
  { at: [-30, 30], scale: 1.12 },
);
