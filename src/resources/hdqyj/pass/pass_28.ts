/*
 * Lays out the scene for pass_28: a tall shaft above a wide room, a sand heap to its right and a
 * larder underneath. Each pin's opening bridges one stretch of rock between these spaces. The sand
 * path leads from the heap back across the room floor, over the spot where the two urchins stand.
 */
import { level } from '../../../hdqyj/kit/level.ts';
import { pin } from '../../../hdqyj/kit/pins.ts';
import { type Box, rock } from '../../../hdqyj/kit/rock.ts';
import { blade, exit, foodNode, plant, urchin } from '../../../hdqyj/kit/things.ts';
import { basin, flowing } from '../../../hdqyj/kit/water.ts';
import { pass_28 } from '../../../hdqyj/pass/pass_28.ts';

const larder: Box = [-250, -335, 150, -140];
const heap: Box = [252, -95, 326, 5];

/**
 * The two sand legs belong to one run and share the edge at x 120; the second reaches -12, so it
 * covers the urchins at 18 and 66. It stops just right of the opening of pin2, which ends at -14.
 * The opening of pin3, from 200 to 270, spans the rock between the room's edge at 216 and the heap
 * at 252.
 */
export default level(
  pass_28,
  [
    plant('coral', [300, 40], 80),
    plant('weed', [-250, -92], 110),
    rock({
      blocks: [
        [-130, 0, 130, 490],
        [-160, -160, 368, 48],
        [-300, -385, 196, -98],
      ],
      rooms: [[-82, 98, 82, 445], [-115, -95, 216, 20], heap, larder],
      sandy: [larder],
    }),
    plant('star', [106, 230], 44),
    urchin([18, -95], 54),
    urchin([66, -95], 60),
    basin('heap', heap, 0.9, { kind: 'sand' }),
    flowing(
      'sand',
      [
        [
          ['right', 120, -95, 326, -42],
          ['right', -12, -95, 120, -42],
        ],
      ],
      { kind: 'sand', full: [] },
    ),
    exit([62, -267]),
    foodNode([-90, -250]),
    blade([0, 400], { settime: 0.5, time: 20, d: 260 }),
    { name: 'box' },
    {
      name: 'ouch',
      at: [0, -62],
      size: [150, 70],
      hidden: true,
      look: {
        draw: 'path',
        d: 'M0 60L24 34L6 18L38 22L44 0L66 20L90 4L94 24L126 14L112 36L150 60Z',
        view: [150, 60],
        fill: '#ffd166',
        line: 4,
      },
    },
    pin({ name: 'pin1', opens: [[-68, 0, 68, 120]], at: [46, 76], length: 240, ring: 'right', limits: [0, 300] }),
    pin({
      name: 'pin2',
      opens: [[-108, -160, -14, -70]],
      at: [-172, -118],
      length: 320,
      ring: 'left',
      limits: [-200, 0],
    }),
    pin({ name: 'pin3', opens: [[200, -88, 270, -8]], at: [234, -92], length: 190, ring: 'bottom', limits: [-95, 0] }),
  ],
  { at: [-8, -20] },
);
