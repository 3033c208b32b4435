/*
 * Lays out the pass_17 level: three rooms stacked on the right, a tall shaft on the left and a
 * separate room beneath that shaft. The pin1 and pin4 openings join the shaft to the top and
 * bottom of the stack, pin2 and pin3 divide the stack, and pin5 closes off the room beneath. A
 * shark starts in the shaft and another in the lowest right room.
 */
import { level } from '../../../hdqyj/kit/level.ts';
import { pin } from '../../../hdqyj/kit/pins.ts';
import { type Box, rock } from '../../../hdqyj/kit/rock.ts';
import { sharkNode } from '../../../hdqyj/kit/shark.ts';
import { foodNode, plant } from '../../../hdqyj/kit/things.ts';
import { pass_17 } from '../../../hdqyj/pass/pass_17.ts';

const low: Box = [98, -185, 268, -42];
/**
 * The shaft floor is at -200, 42 above this ceiling; the pin5 opening from -262 to -180 reaches 20
 * into both.
 */
const bottom: Box = [-248, -385, -82, -242];

/**
 * The hidden brawl node shares the shaft shark's x of -164 and, at 190 high around y -125, covers
 * its starting place at -164.
 */
export default level(
  pass_17,
  [
    plant('weed', [-200, 402], 120),
    plant('coral', [210, 402], 84),
    rock({
      blocks: [
        [-300, -235, 318, 410],
        [-300, -435, -35, 0],
      ],
      rooms: [[98, 212, 268, 365], [98, -2, 268, 170], low, [-248, -200, -82, 365], bottom],
      sandy: [low, bottom],
    }),
    plant('star', [8, 90], 44),
    { ...foodNode([210, 40]) },
    foodNode([-160, -325]),
    sharkNode([181, -128], 'left', 0, 22),
    sharkNode([-164, -164], 'left', 0, 30),
    { name: 'brawl', at: [-164, -125], size: [230, 190], hidden: true, look: 'own/sea-fight' },
    { name: 'box' },
    pin({ name: 'pin1', opens: [[-110, 238, 130, 345]], at: [8, 338], length: 226, ring: 'top', limits: [0, 150] }),
    pin({ name: 'pin2', opens: [[130, 150, 238, 232]], at: [232, 191], length: 262, ring: 'right', limits: [0, 220] }),
    pin({ name: 'pin3', opens: [[130, -62, 238, 20]], at: [232, -22], length: 262, ring: 'right', limits: [0, 220] }),
    pin({
      name: 'pin4',
      opens: [[-110, -165, 130, -62]],
      at: [8, -160],
      length: 222,
      ring: 'bottom',
      limits: [-135, 0],
    }),
    pin({
      name: 'pin5',
      opens: [[-220, -262, -112, -180]],
      at: [-218, -221],
      length: 262,
      ring: 'left',
      limits: [-235, 0],
    }),
  ],
  { at: [-5, 20] },
);
