/*
 * Lays out the pass_21 level: lava in a top room can go down to the middle room or sideways to a
 * tall room on the right, and from the middle room either sideways again or out through a shaft in
 * the bottom of the rock. Each of those four ways has its own stream, and a pin stands on each.
 * The food waits in a small room to the left of the lava, behind pin1.
 */
import { level } from '../../../hdqyj/kit/level.ts';
import { pin } from '../../../hdqyj/kit/pins.ts';
import { type Box, rock } from '../../../hdqyj/kit/rock.ts';
import { foodNode, plant } from '../../../hdqyj/kit/things.ts';
import { basin, stream } from '../../../hdqyj/kit/water.ts';
import { pass_21 } from '../../../hdqyj/pass/pass_21.ts';

const top: Box = [-150, 212, -8, 395];
/**
 * The pin3 node lies at y 191, the middle of the rock between this ceiling at 170 and the top
 * room's floor at 212.
 */
const middle: Box = [-150, -138, -8, 170];
/**
 * The wall from x -8 to 58 has its middle at 25, where pin2 and pin4 stand. Their openings, -30 to
 * 80, reach 22 into the rooms on both sides.
 */
const hers: Box = [58, -140, 218, 335];

const lava = { kind: 'lava' } as const;

/**
 * The pin5 pin needs no opening: the exit shaft's top at -110 already overlaps the middle room's
 * floor at -138. It sits at [0, 0] in the floor node, so its place in the level comes from that
 * parent.
 */
export default level(
  pass_21,
  [
    plant('weed', [230, 378], 110),
    plant('coral', [-260, 442], 84),
    rock({
      blocks: [
        [-320, 235, 40, 450],
        [-205, -430, 40, 450],
        [-50, -200, 268, 385],
      ],
      rooms: [top, middle, hers, [-272, 290, -170, 395], [-128, -435, -32, -110]],
      mouths: [['bottom', -128, -436, -32, -380]],
    }),
    plant('star', [-178, 40], 40),
    basin('top', top, 0.38, lava),
    basin('middle', middle, 0, lava),
    basin('hers', hers, 0, lava),
    stream('topToMiddle', 'lava', ['top', -76, -136, -40, 240]),
    stream('topToHer', 'lava', ['left', -20, 214, 100, 246], ['top', 72, -138, 108, 246]),
    stream('middleToHer', 'lava', ['left', -20, -136, 90, -104]),
    stream('middleOut', 'lava', ['top', -84, -445, -40, -120]),
    foodNode([-220, 330]),
    { name: 'box' },
    pin({ name: 'pin1', opens: [[-200, 290, -120, 380]], at: [-160, 396], length: 222, ring: 'top', limits: [0, 215] }),
    pin({ name: 'pin2', opens: [[-30, 212, 80, 325]], at: [25, 346], length: 280, ring: 'top', limits: [0, 180] }),
    pin({
      name: 'pin3',
      opens: [[-124, 150, -36, 240]],
      at: [-138, 191],
      length: 250,
      ring: 'left',
      limits: [-150, 0],
    }),
    pin({ name: 'pin4', opens: [[-30, -138, 80, 2]], at: [25, -118], length: 250, ring: 'bottom', limits: [-235, 0] }),
    {
      name: 'floor',
      at: [-138, -160],
      children: [pin({ name: 'pin5', at: [0, 0], length: 250, ring: 'left', limits: [-150, 0] })],
    },
  ],
  { at: [20, 10], scale: 0.95 },
);
