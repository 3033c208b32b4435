/*
 * Lays out the scene for pass_27 as a column of rooms on the left, with further rooms to the
 * right. Water can drop from the tank in two stages, upper and lower, which share the x range -200
 * to -130 and meet near y -14. The pins carry openings through the floors and the wall between the
 * rooms, and two flaps close the shaft below the tank side.
 */
import type { NodeData } from '../../../engine/scene-data.ts';
import { level } from '../../../hdqyj/kit/level.ts';
import { pin } from '../../../hdqyj/kit/pins.ts';
import { type Box, rock } from '../../../hdqyj/kit/rock.ts';
import { sharkNode } from '../../../hdqyj/kit/shark.ts';
import { foodNode, plant, saw } from '../../../hdqyj/kit/things.ts';
import { basin, fall } from '../../../hdqyj/kit/water.ts';
import { pass_27 } from '../../../hdqyj/pass/pass_27.ts';

const tank: Box = [-235, 352, -95, 412];
const larder: Box = [-40, -305, 168, -112];

/**
 * The anchor decides which edge sits at x, so side 0 grows to the right and side 1 to the left.
 * The calls below cover -232 to -166 and -164 to -98, leaving a gap of 2 in the middle of the
 * shaft.
 */
const flap = (i: number, x: number, side: 0 | 1): NodeData => ({
  name: `flap${i}`,
  at: [x, 138],
  size: [66, 20],
  anchor: [side, 0.5],
  look: { draw: 'box', fill: ['#e0b07a', '#b9793f'], radius: 8 },
});

/**
 * The scale on the saw must follow the spread, or a scale returned by saw would win.
 */
export default level(
  pass_27,
  [
    plant('coral', [130, 348], 84),
    rock({
      blocks: [
        [-295, -215, 215, 355],
        [-285, 290, -45, 455],
        [-85, -350, 215, 0],
      ],
      rooms: [
        tank,
        [-250, 165, -85, 305],
        [5, 165, 168, 305],
        [-250, -18, 168, 112],
        [-250, -168, -85, -62],
        larder,
        [-232, 90, -98, 180],
      ],
      sandy: [larder],
    }),
    plant('star', [-40, -66], 40),
    basin('tank', tank, 0.9),
    fall('upper', [-200, -14, -130, 356]),
    fall('lower', [-200, -160, -130, -10]),
    flap(1, -232, 0),
    flap(2, -98, 1),
    { ...saw([-165, -108]), scale: 0.8 },
    foodNode([85, -245]),
    sharkNode([-165, 45], 'left'),
    { name: 'box' },
    pin({ name: 'pin1', opens: [[-110, 180, 30, 290]], at: [-40, 290], length: 232, ring: 'top', limits: [0, 125] }),
    pin({
      name: 'pin2',
      opens: [[-205, 280, -125, 370]],
      at: [-205, 328],
      length: 216,
      ring: 'left',
      limits: [-120, 0],
    }),
    pin({ name: 'pin3', opens: [[-232, -80, -98, 0]], at: [-213, -40], length: 240, ring: 'left', limits: [-150, 0] }),
    pin({ name: 'pin4', opens: [[18, 90, 155, 180]], at: [130, 138], length: 240, ring: 'right', limits: [0, 225] }),
    pin({ name: 'pin5', opens: [[18, -130, 155, 0]], at: [130, -66], length: 240, ring: 'right', limits: [0, 225] }),
  ],
  { at: [35, -25], scale: 0.9 },
);
