/*
 * Lays out the scene for pass_4: a tall shaft with a side arm at the top, and a den and a larder
 * to its right. A lift stands in the shaft, and water from the spout turns down through the arm to
 * gather above pin3. The remaining pins separate the shaft, the den and the larder.
 */
import { level } from '../../../hdqyj/kit/level.ts';
import { lift, pin } from '../../../hdqyj/kit/pins.ts';
import { type Box, rock } from '../../../hdqyj/kit/rock.ts';
import { sharkNode } from '../../../hdqyj/kit/shark.ts';
import { foodNode, plant, spout } from '../../../hdqyj/kit/things.ts';
import { fall, flowing } from '../../../hdqyj/kit/water.ts';
import { pass_4 } from '../../../hdqyj/pass/pass_4.ts';

const den: Box = [112, -62, 262, 108];
const larder: Box = [302, -62, 420, 128];

/**
 * The four legs of source form one run, stepping left and down and ending in a fill from 182 to
 * 246. That fill starts 10 above pin3, which lies at y 172, and the shui fall begins at 190,
 * inside it. pin3 starts at x 148, so its travel of 125 brings that end to 273, past its opening's
 * edge at 245.
 */
export default level(pass_4, [
  plant('weed', [-60, 402], 120),
  plant('coral', [390, 162], 84),
  rock({
    blocks: [
      [-130, -115, 345, 410],
      [60, -115, 470, 170],
    ],
    rooms: [[-78, -62, 78, 362], [-78, 238, 298, 362], den, larder],
    sandy: [den, larder],
  }),
  plant('star', [128, 172], 44),
  {
    name: 'arrow',
    at: [0, 190],
    size: [54, 84],
    opacity: 150,
    look: {
      draw: 'path',
      d: 'M27 3L51 32H37V81H17V32H3Z',
      view: [54, 84],
      fill: '#ffffff',
      stroke: '#7fc4de',
      line: 5,
    },
  },
  flowing(
    'source',
    [
      [
        ['right', 250, 306, 276, 330],
        ['top', 238, 240, 262, 330],
        ['right', 166, 234, 262, 250],
        ['bottom', 166, 182, 239, 246],
      ],
    ],
    { pace: 7 },
  ),
  spout([280, 318]),
  fall('shui', [172, -54, 232, 190]),
  { name: 'chukou', at: [300, -45] },
  foodNode([362, 8]),
  sharkNode([190, 0], 'right'),
  { name: 'box' },
  lift({ name: 'pin1', at: [0, -100], length: 400, limits: [0, 300] }),
  pin({ name: 'pin2', opens: [[55, -50, 135, 78]], at: [95, -32], length: 232, ring: 'bottom', limits: [-220, 0] }),
  pin({ name: 'pin3', opens: [[160, 80, 245, 262]], at: [258, 172], length: 220, ring: 'right', limits: [0, 125] }),
  pin({ name: 'pin4', opens: [[240, 38, 325, 108]], at: [282, -20], length: 262, ring: 'bottom', limits: [-170, 0] }),
]);
