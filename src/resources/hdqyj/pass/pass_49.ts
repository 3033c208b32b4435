/*
 * Describes a stage where poison runs from a wheel chamber along one of two drawn routes, past
 * sharks, food and the exit. The route strips reuse the edges of the rooms they cross, written out
 * by hand, so a resized room needs its strip changed too. Rooms, flows, wheel and pins are
 * gathered in one list and passed to level with pass_49.
 */
import { level } from '../../../hdqyj/kit/level.ts';
import { fistNode, keyBubble } from '../../../hdqyj/kit/machines.ts';
import { pin, slider } from '../../../hdqyj/kit/pins.ts';
import { type Box, rock } from '../../../hdqyj/kit/rock.ts';
import { sharkNode } from '../../../hdqyj/kit/shark.ts';
import { exit, foodNode, keys, plant, stone } from '../../../hdqyj/kit/things.ts';
import { flowing } from '../../../hdqyj/kit/water.ts';
import { wheelNode, wheelRoom } from '../../../hdqyj/kit/wheel.ts';
import { pass_49 } from '../../../hdqyj/pass/pass_49.ts';

/**
 * pin2's opening, 60 to 135, bridges the rock from 78 up to this room's floor at 122. The shaft
 * with the fist starts at 235, inside this room, so it needs no opening.
 */
const upper: Box = [-330, 122, 300, 250];
/**
 * The last strip of the second route covers its full width, -55 to 650, along the floor at -310.
 * The food pit's top at -300 rises 10 above that floor, so the pit is open to it.
 */
const lower: Box = [-55, -310, 650, -185];
/**
 * Two short shafts leave its floor: one at x = 530 to 640 into lower, one at 748 to 868 into last.
 * The two poison routes follow these shafts.
 */
const over: Box = [530, -125, 870, 0];
/**
 * Holds the exit. The first route ends along its floor, and the stone's shaft at x = 1020
 * continues through it to the pit with the second shark.
 */
const last: Box = [745, -285, 1200, -130];

/**
 * Given to both wheelRoom and wheelNode, so the hollow and the wheel keep the same centre. The
 * const assertion makes it a fixed pair instead of a number array of unknown length.
 */
const HUB = [800, 195] as const;

export default level(
  pass_49,
  [
    plant('weed', [180, 292], 120),
    plant('coral', [560, 38], 100),
    plant('weed', [1170, 38], 120),
    rock({
      blocks: [
        [-375, 20, 345, 295],
        [-35, 200, 105, 650],
        [-100, -355, 500, 200],
        [60, -600, 320, -250],
        [480, -355, 1245, 40],
        [630, -355, 1110, 375],
        [890, -445, 1150, -250],
      ],
      rooms: [
        upper,
        [-55, -200, 125, 78],
        lower,
        [105, -560, 275, -300],
        [-8, 235, 78, 460],
        [530, -200, 640, -90],
        over,
        last,
        [748, -150, 868, -100],
        wheelRoom(HUB),
        [768, -20, 852, 90],
        [965, 62, 1075, 240],
        [970, -145, 1070, 80],
        [935, -400, 1105, -270],
      ],
      slots: [
        [-20, 78, 330, 124],
        [90, -342, 560, -298],
        [5, 460, 65, 640],
        [665, -349, 715, -110],
        [945, 70, 1106, 118],
      ],
      sandy: [[105, -560, 275, -300]],
    }),
    flowing(
      'poison',
      [
        [
          ['top', 788, -285, 832, 90],
          ['bottom', 745, -285, 1200, -225],
        ],
        [
          ['right', 560, -125, 832, -85],
          ['top', 560, -310, 604, -100],
          ['bottom', -55, -310, 650, -240],
        ],
      ],
      { kind: 'poison', full: [] },
    ),
    wheelNode(HUB, 30, 130),
    exit([1130, -215]),
    foodNode([190, -510]),
    keyBubble([258, 186]),
    fistNode([35, 371], 150),
    sharkNode([190, -246], 'left'),
    sharkNode([1020, -335], 'left'),
    stone([1020, 166]),
    { name: 'box' },
    pin({ name: 'pin1', at: [-150, 238], length: 232, ring: 'top', limits: [0, 215] }),
    pin({ name: 'pin2', opens: [[-8, 60, 82, 135]], at: [170, 101], length: 356, ring: 'right', limits: [0, 130] }),
    pin({ name: 'pin3', at: [208, -320], length: 220, ring: 'right', limits: [0, 225] }),
    pin({ name: 'pin4', at: [690, -102], length: 200, ring: 'bottom', limits: [-235, 0] }),
    pin({ name: 'pin5', at: [1050, 94], length: 190, ring: 'right', limits: [0, 185] }),
    slider({ name: 'pin6', at: [35, 546], length: 142, sockets: [35, -35], stands: true }),
    keys([-285, 377], 0, true),
  ],
  { scale: 0.8 },
);
