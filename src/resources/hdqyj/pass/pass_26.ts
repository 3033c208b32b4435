/*
 * Builds the scene for pass_26 by handing level the pass, one list of nodes, and an offset and
 * scale. The rooms are shared boxes: the rock is cut from them, and the basins and poison fills
 * are measured from them. The poison path leads from the tank through room0, room1 and room2, then
 * on to room3 and room4. Falling legs and pin openings are written as plain numbers, so they have
 * to be moved by hand whenever a room box changes.
 */
import { level } from '../../../hdqyj/kit/level.ts';
import { pin, slider } from '../../../hdqyj/kit/pins.ts';
import { type Box, rock } from '../../../hdqyj/kit/rock.ts';
import { sharkNode } from '../../../hdqyj/kit/shark.ts';
import { foodNode, keys, plant } from '../../../hdqyj/kit/things.ts';
import { basin, flowing, stream } from '../../../hdqyj/kit/water.ts';
import type { Leg } from '../../../hdqyj/liquid.ts';
import { pass_26 } from '../../../hdqyj/pass/pass_26.ts';

/**
 * Boxes read left, bottom, right, top, with y growing upwards. The tank floor at 358 is 36 above
 * the top of room0 at 322, and the opening of pin1, from 300 to 380, bridges that rock.
 */
const room0: Box = [-38, 215, 215, 322];
const room1: Box = [-225, 215, -76, 440];
const room2: Box = [-325, 62, 50, 178];
const room3: Box = [-325, -215, -45, -5];
const room4: Box = [-4, -215, 235, -5];
const room5: Box = [-325, -405, -45, -262];
const tank: Box = [-38, 358, 215, 440];

/**
 * The const assertion keeps kind as the literal 'lava' instead of widening it to string.
 */
const lava = { kind: 'lava' } as const;
const poison = { kind: 'poison' } as const;
/**
 * Ignores the top of the box and measures up from its floor, so the caller must keep height within
 * the room. filled(room0, 62) runs from 215 to 277, under the ceiling at 322.
 */
const filled = ([left, bottom, right]: Box, height: number): Leg => ['bottom', left, bottom, right, bottom + height];

/**
 * Each poison pair is an entry leg followed by the fill of the room it enters. leftFall and
 * rightFall use the same two shafts as the last two pairs, and the two openings of pin4 cover both
 * shafts.
 */
export default level(
  pass_26,
  [
    plant('weed', [-240, 482], 90),
    rock({
      blocks: [
        [-275, 20, 262, 490],
        [-375, -265, 285, 225],
        [-375, -455, 5, -150],
        [-60, -455, 270, -408],
      ],
      rooms: [room0, room1, room2, room3, room4, room5, tank, [-118, -460, -62, -380]],
      mouths: [['bottom', -118, -459, -62, -390]],
      slots: [[-372, 10, 285, 60]],
    }),
    basin('tank', tank, 0.85, poison),
    flowing(
      'poison',
      [
        [['top', 78, 220, 122, 372], filled(room0, 62)],
        [['right', -90, 220, -30, 256], filled(room1, 62)],
        [['top', -170, 62, -126, 235], filled(room2, 56)],
        [['top', -316, -212, -272, 70], filled(room3, 66)],
        [['top', 2, -212, 40, 70], filled(room4, 66)],
      ],
      { ...poison, full: [] },
    ),
    basin('lava2', room2, 0.45, lava),
    basin('lava3', room3, 0, lava),
    basin('lava4', room4, 0, lava),
    stream('leftFall', 'lava', ['top', -316, -213, -262, 90]),
    stream('rightFall', 'lava', ['top', 4, -213, 40, 90]),
    stream('outflow', 'lava', ['top', -112, -470, -68, -200]),
    foodNode([150, -160]),
    { name: 'first', children: [sharkNode([-215, -110], 'right')] },
    { name: 'second', children: [sharkNode([100, 268], 'left')] },
    { name: 'box' },
    pin({ name: 'pin1', opens: [[70, 300, 130, 380]], at: [155, 340], length: 250, ring: 'right', limits: [0, 150] }),
    pin({ name: 'pin2', opens: [[-100, 222, -20, 420]], at: [-57, 376], length: 330, ring: 'top', limits: [0, 150] }),
    pin({
      name: 'pin3',
      opens: [[-200, 150, -100, 240]],
      at: [-200, 196],
      length: 230,
      ring: 'left',
      limits: [-185, 0],
    }),
    slider({
      name: 'pin4',
      opens: [
        [-318, -20, -55, 80],
        [0, -40, 42, 80],
      ],
      at: [-145, 35],
      length: 380,
      sockets: [-155, 155],
    }),
    pin({
      name: 'pin5',
      opens: [[-70, -195, 20, -60]],
      at: [-24, -150],
      length: 280,
      ring: 'bottom',
      limits: [-215, 0],
    }),
    pin({
      name: 'pin6',
      opens: [[-190, -285, -62, -190]],
      at: [-220, -238],
      length: 340,
      ring: 'left',
      limits: [-165, 0],
    }),
    keys([165, -322], 1),
  ],
  { at: [22, 0], scale: 0.92 },
);
