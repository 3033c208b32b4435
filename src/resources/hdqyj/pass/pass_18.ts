/*
 * Lays out the pass_18 level: a long corridor with liquid chambers above it and a shaft at its
 * left end. A lava crater and a tank sit on the left; on the right, two rows of rooms hold lava,
 * apart from the shelf, which starts empty and carries the food. The right-hand streams follow the
 * pin openings, from room7 down to room6, sideways to the shelf or room5, then down to the
 * corridor and trap.
 */
import { level } from '../../../hdqyj/kit/level.ts';
import { pin, upright } from '../../../hdqyj/kit/pins.ts';
import { type Box, rock } from '../../../hdqyj/kit/rock.ts';
import { exit, foodNode, plant, teeth } from '../../../hdqyj/kit/things.ts';
import { basin, fall, steam, stream } from '../../../hdqyj/kit/water.ts';
import { pass_18 } from '../../../hdqyj/pass/pass_18.ts';

/**
 * Corridor floor. The burst, drain and from5 flows end here too, so the liquid lands level with
 * the rock.
 */
const FLOOR = -25;
/**
 * The hidden crust matches this box by hand: 142 wide, centred on x -331, and from the floor at
 * 172 up to 240, where the steam is placed.
 */
const crater: Box = [-402, 172, -260, 272];
/**
 * Two basins share this box, spill for lava at 0 and tank at 0.85, so a resize reaches both.
 */
const tank: Box = [-218, 172, -92, 272];
const room5: Box = [192, 168, 386, 270];
const room6: Box = [418, 168, 690, 270];
/**
 * Rock 32 wide separates this room from room7, x 386 to 418, just as it separates room5 from
 * room6. The wall node stands at its middle, x 402.
 */
const shelf: Box = [252, 322, 386, 440];
const room7: Box = [418, 322, 690, 440];
/**
 * Its top at 0 lies 25 above the corridor floor, so the two cavities merge, and from6 falls to
 * -75, just short of this floor.
 */
const trap: Box = [412, -80, 525, 0];

/**
 * The const assertion keeps kind the literal 'lava'; in a shared object it would otherwise widen
 * to string.
 */
const lava = { kind: 'lava' } as const;

/**
 * The pin5 node sits at [0, 0] inside wall, yet its openings are written in level coordinates: x
 * 370 to 435 spans the rock between 386 and 418. Moving wall therefore leaves those numbers to be
 * changed by hand. Streams must stay inside their openings as well: from7 falls at x 494 to 556,
 * within pin6's second opening of 488 to 562.
 */
export default level(pass_18, [
  plant('coral', [-330, 322], 84),
  plant('weed', [20, 322], 110),
  plant('weed', [690, 482], 110),
  rock({
    blocks: [
      [-740, -75, 160, 330],
      [-740, -75, -465, 515],
      [145, -150, 760, 490],
      [370, -545, 565, -100],
    ],
    rooms: [
      [-695, FLOOR, 712, 128],
      [-692, FLOOR, -505, 470],
      crater,
      tank,
      room5,
      room6,
      shelf,
      room7,
      trap,
      [418, -500, 520, -112],
      [-530, 172, -380, 225],
      [-275, 172, -205, 225],
      [-105, 172, -12, 225],
      [-55, 100, -12, 200],
    ],
  }),
  plant('star', [-560, 492], 40),
  basin('lava1', crater, 0.8, lava),
  basin('spill', tank, 0, lava),
  basin('tank', tank, 0.85),
  {
    name: 'crust',
    at: [-331, 206],
    size: [142, 68],
    hidden: true,
    look: { draw: 'box', fill: ['#8a7f86', '#5f565e'], radius: 22 },
  },
  steam([-331, 240]),
  stream(
    'burst',
    'lava',
    ['right', -535, 172, -400, 206],
    ['top', -580, FLOOR, -520, 206],
    ['bottom', -692, FLOOR, -470, 50],
  ),
  fall('drain', [-50, FLOOR, -16, 215]),
  basin('lava5', room5, 0.4, lava),
  basin('lava6', room6, 0.4, lava),
  basin('lava7', room7, 0.4, lava),
  basin('shelf', shelf, 0, lava),
  basin('lava8', trap, 0, lava),
  stream('from7', 'lava', ['top', 494, 170, 556, 340]),
  stream('from7toShelf', 'lava', ['right', 360, 322, 440, 350]),
  stream('from6', 'lava', ['top', 424, -75, 464, 190]),
  stream('from6to5', 'lava', ['right', 360, 168, 440, 196]),
  stream('from5', 'lava', ['top', 332, FLOOR, 384, 190], ['left', 332, FLOOR, 440, 6]),
  stream('from8', 'lava', ['top', 432, -495, 506, -60]),
  exit([643, 42]),
  foodNode([346, 346]),
  { name: 'shaft', at: [-600, 235], children: [teeth('blade', [0, 182])] },
  { name: 'box' },
  upright('pin1', -425, -32, 396, 150),
  upright('pin2', -240, 164, 396, 150),
  upright('pin3', -70, -32, 396, 140),
  upright('pin4', 105, -32, 396, 160),
  {
    name: 'wall',
    at: [402, 358],
    children: [
      pin({
        name: 'pin5',
        opens: [
          [370, 168, 435, 235],
          [370, 322, 435, 400],
        ],
        at: [0, 0],
        length: 396,
        ring: 'top',
        limits: [0, 299],
      }),
    ],
  },
  pin({
    name: 'pin6',
    opens: [
      [306, 250, 388, 340],
      [488, 250, 562, 340],
    ],
    at: [385, 298],
    length: 470,
    ring: 'left',
    limits: [-450, 0],
    pace: 2.5,
  }),
  pin({
    name: 'pin7',
    opens: [
      [326, 110, 390, 190],
      [418, 110, 470, 190],
    ],
    at: [357, 148],
    length: 420,
    ring: 'left',
    limits: [-250, 0],
  }),
  pin({ name: 'pin8', opens: [[418, -130, 520, -60]], at: [515, -97], length: 220, ring: 'right', limits: [0, 170] }),
]);
