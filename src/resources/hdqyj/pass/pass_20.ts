/*
 * Lays out the pass_20 level: a long corridor at the bottom with a tank above it, and a tall block
 * of rock on the left. That block stacks the poison room, the food's nest and a shaft ending at
 * the saw, with a lava crater beside the shaft. The liquids have prepared paths: tank water down
 * across the corridor, poison into the nest and lava along a side channel into the shaft.
 */
import { level } from '../../../hdqyj/kit/level.ts';
import { pin, slider } from '../../../hdqyj/kit/pins.ts';
import { type Box, rock } from '../../../hdqyj/kit/rock.ts';
import { sharkNode } from '../../../hdqyj/kit/shark.ts';
import { foodNode, keys, padlock, plant, saw } from '../../../hdqyj/kit/things.ts';
import { basin, fall, steam, stream } from '../../../hdqyj/kit/water.ts';
import { pass_20 } from '../../../hdqyj/pass/pass_20.ts';

const tank: Box = [110, -196, 330, -60];
/**
 * Directly above the nest, with the same sides. The slot between them, y 273 to 317, has pin5 at
 * its middle, 295. The two spills fall at x -634 to -596 and -474 to -436, inside that pin's two
 * openings.
 */
const venom: Box = [-645, 322, -425, 425];
const nest: Box = [-645, 168, -425, 268];
/**
 * Lava drops through the pin6 opening at x -440 to -380, then runs left along the channel to x
 * -620, inside the shaft that holds the saw at -567.
 */
const crater: Box = [-450, 8, -325, 108];

/**
 * Separates the saw's children from its other fields so that only the first child is put back in
 * the list. The default covers a saw without children, where slice simply gives an empty array.
 */
const { children: parts = [], ...blade } = saw([-567, -213]);

/**
 * The pin3 and pin4 pins have limits of [0, 0] and a padlock in line with each: lock1 shares x 22
 * with pin3, and lock2 shares y 148 with pin4. The shark's opacity of 0 comes after the spread, so
 * it overrides any value in that node.
 */
export default level(
  pass_20,
  [
    plant('coral', [620, -222], 84),
    plant('weed', [-90, -222], 120),
    rock({
      blocks: [
        [-735, -470, 800, -214],
        [-735, -300, -270, 475],
        [60, -300, 385, -10],
        [70, -700, 280, -400],
      ],
      rooms: [
        [-690, -420, 755, -262],
        tank,
        venom,
        nest,
        crater,
        [-645, -300, -490, 130],
        [-600, -75, -335, -20],
        [120, -650, 230, -390],
      ],
      slots: [[-720, 273, -290, 317]],
    }),
    plant('star', [-310, 200], 40),
    basin('tank', tank, 0.85),
    fall('shui', [142, -640, 208, -180]),
    basin('poison', venom, 0.7, { kind: 'poison' }),
    stream('spill1', 'poison', ['top', -634, 168, -596, 350], ['left', -645, 168, -425, 205]),
    stream('spill2', 'poison', ['top', -474, 168, -436, 350], ['right', -645, 168, -425, 205]),
    basin('lava', crater, 0.75, { kind: 'lava' }),
    stream('stream', 'lava', ['top', -434, -72, -388, 40], ['right', -620, -72, -388, -38]),
    { ...blade, children: parts.slice(0, 1) },
    steam([-567, -60]),
    foodNode([-567, 210]),
    { ...sharkNode([661, -346], 'left'), opacity: 0 },
    { name: 'box' },
    pin({ name: 'pin1', at: [418, -275], length: 304, ring: 'top', limits: [0, 165] }),
    pin({
      name: 'pin2',
      opens: [[128, -290, 222, -170]],
      at: [152, -230],
      length: 300,
      ring: 'right',
      limits: [0, 250],
    }),
    pin({ name: 'pin3', at: [22, -342], length: 290, ring: 'bottom', limits: [0, 0] }),
    pin({ name: 'pin4', opens: [[-615, 100, -520, 200]], at: [-520, 148], length: 260, ring: 'right', limits: [0, 0] }),
    slider({
      name: 'pin5',
      opens: [
        [-640, 250, -590, 340],
        [-480, 250, -430, 340],
      ],
      at: [-535, 295],
      length: 250,
      sockets: [-92, 92],
    }),
    pin({ name: 'pin6', opens: [[-440, -40, -380, 30]], at: [-352, -6], length: 210, ring: 'right', limits: [0, 125] }),
    padlock('lock1', [22, -232]),
    padlock('lock2', [-480, 148]),
    keys([-190, -160], 1),
  ],
  { at: [0, 110], scale: 0.85 },
);
