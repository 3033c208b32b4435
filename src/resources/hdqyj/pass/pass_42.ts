/*
 * Describes a two-storey stage with lava, water and a set of pins dividing the galleries. The
 * boxes for the lake, crater and pit are each used twice, once to carve the rock and once to place
 * the liquid, so hollow and contents stay aligned. Flow strips, crusts and pins then build on the
 * same boxes and on the two floor heights before the list goes to level with pass_42.
 */
import type { NodeData } from '../../../engine/scene-data.ts';
import { level } from '../../../hdqyj/kit/level.ts';
import { pin, upright } from '../../../hdqyj/kit/pins.ts';
import { type Box, rock } from '../../../hdqyj/kit/rock.ts';
import { sharkNode } from '../../../hdqyj/kit/shark.ts';
import { exit, foodNode, plant } from '../../../hdqyj/kit/things.ts';
import { basin, fall, flowing, steam, stream } from '../../../hdqyj/kit/water.ts';
import { pass_42 } from '../../../hdqyj/pass/pass_42.ts';

/**
 * Floor of the upper gallery. The exit (160 + 67 = 227) and the uprights pin2 and pin10 (160 - 5 =
 * 155) follow it, but the food and the blade have fixed heights and would not.
 */
const UP = 160;
/**
 * Floor of the lower gallery, shared by the tank, the flows and four uprights. The drain shaft
 * tops out at LOW + 20 = -290, so it cuts 20 into the gallery and the two connect.
 */
const LOW = -310;
/**
 * Dips 62 below LOW. The first crust is computed from this box: centre (232, -323.5), size 180 by
 * 97, so it covers the lake exactly.
 */
const lake: Box = [142, -372, 322, -275];
const tank: Box = [348, LOW, 572, -190];
const crater: Box = [240, 352, 356, 430];
/**
 * Its top at 170 passes the upper floor at 160, which leaves it open to the gallery. The 84-wide
 * plug at x = 300 spans 258 to 342 and so overhangs the pit by 4 on each side.
 */
const pit: Box = [262, 62, 338, 170];

/**
 * The const assertion keeps kind as the literal 'lava'; without it the type would widen to string.
 * The object is passed whole to basins and the fall, and spread into the leak's options.
 */
const lava = { kind: 'lava' } as const;

/** Lava that has turned to stone. */
const crust = (i: number, [left, bottom, right, top]: Box): NodeData => ({
  name: `crust${i}`,
  at: [(left + right) / 2, (bottom + top) / 2],
  size: [right - left, top - bottom],
  opacity: 0,
  look: { draw: 'box', fill: ['#8a7f86', '#5f565e'], radius: 18 },
});

/**
 * pin3's opening runs from 290 to 370 and so bridges the rock between the gallery's ceiling at 310
 * and the crater's bottom at 352. The lava fall, from 360 down to 110, passes through that opening
 * into the pit.
 */
export default level(
  pass_42,
  [
    plant('weed', [40, 350], 110),
    plant('coral', [640, -118], 84),
    plant('weed', [1100, 350], 110),
    rock({
      blocks: [
        [-125, -400, 125, 355],
        [-125, -420, 1020, -115],
        [780, -420, 1020, 355],
        [-125, 115, 1350, 355],
        [190, 20, 410, 160],
        [190, 300, 615, 480],
        [640, 300, 760, 560],
      ],
      rooms: [
        [-75, -75, 75, 80],
        [-75, UP, 1310, 310],
        [-75, LOW, 970, -160],
        [830, LOW, 970, 310],
        lake,
        crater,
        [384, 345, 470, 430],
        [440, 290, 565, 430],
        pit,
        [655, 290, 745, 515],
        [700, -440, 746, LOW + 20],
      ],
    }),
    basin('lava', lake, 1, lava),
    basin('tank', tank, 1),
    flowing('leak', [[['right', -70, LOW, 145, -275]], [['left', 318, LOW, 570, -284]]], {
      ...lava,
      full: [],
      pace: 5,
    }),
    stream('cooling', 'water', ['right', 145, -278, 360, -250]),
    stream('drain', 'water', ['left', 570, LOW, 746, LOW + 30], ['top', 704, -436, 742, LOW + 10]),
    crust(1, lake),
    crust(2, [-70, LOW, 145, -277]),
    steam([235, -240]),
    basin('crater', crater, 0.7, lava),
    basin('pit', pit, 0, lava),
    {
      name: 'plug',
      at: [300, 100],
      size: [84, 62],
      anchor: [0.5, 0],
      look: { draw: 'box', fill: ['#e0b07a', '#b9793f'], radius: 10 },
    },
    fall('stream', [276, 110, 324, 360], false, lava),
    exit([1250, UP + 67]),
    foodNode([426, 382]),
    foodNode([1110, 235]),
    {
      name: 'blade',
      at: [700, 235],
      size: [78, 152],
      look: { draw: 'path', d: 'M4 4H74V120L39 148L4 120Z', view: [78, 152], fill: ['#8d99ae', '#e3e9f1'] },
    },
    sharkNode([900, -20], 'left', 0, 40),
    { name: 'box' },
    pin({ name: 'pin1', opens: [[-46, 60, 46, 190]], at: [-30, 120], length: 162, ring: 'left', limits: [-170, 0] }),
    upright('pin2', 95, UP - 5, 420, 175),
    pin({ name: 'pin3', opens: [[262, 290, 338, 370]], at: [272, 328], length: 150, ring: 'left', limits: [-110, 0] }),
    upright('pin4', 470, 340, 540, 110),
    pin({ name: 'pin5', opens: [[-46, -190, 46, -50]], at: [-30, -118], length: 162, ring: 'left', limits: [-170, 0] }),
    upright('pin6', 132, LOW - 5, -50, 90),
    upright('pin7', 335, LOW - 5, -50, 90),
    upright('pin8', 585, LOW - 5, -50, 90),
    upright('pin9', 772, LOW - 5, -50, 170),
    upright('pin10', 1022, UP - 5, 420, 175),
  ],
  { at: [0, 45], scale: 0.88 },
);
