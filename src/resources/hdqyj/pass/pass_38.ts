/*
 * Lays out the scene for pass_38: one long room above three equal cells, a tank on the upper right
 * and a bait shaft on the upper left. Water has a straight path from the tank through the long
 * room into the larder cell. The bait node is extended with a collider before it joins the list.
 */
import { use } from '../../../engine/scene-data.ts';
import { BaitCollider } from '../../../hdqyj/BaitCollider.ts';
import { level } from '../../../hdqyj/kit/level.ts';
import { pin } from '../../../hdqyj/kit/pins.ts';
import { type Box, rock } from '../../../hdqyj/kit/rock.ts';
import { sharkNode } from '../../../hdqyj/kit/shark.ts';
import { bait, exit, foodNode, plant } from '../../../hdqyj/kit/things.ts';
import { air, basin, fall } from '../../../hdqyj/kit/water.ts';
import { pass_38 } from '../../../hdqyj/pass/pass_38.ts';

const hers: Box = [-242, -415, -92, -122];
const den: Box = [-67, -415, 83, -122];
const larder: Box = [108, -415, 258, -122];
const tank: Box = [118, 195, 248, 280];
const hook = bait([-55, 215], 700);

/**
 * pin2 covers two cell openings and slides right up to 330; its left end, starting at -70, passes
 * the den after 143 and the larder after 318. pin4 ends at 5 and has to move 120 to clear the bait
 * shaft, whose left edge is at -115; its limit is 130.
 */
export default level(
  pass_38,
  [
    plant('weed', [-250, 135], 110),
    plant('coral', [360, 135], 84),
    rock({
      blocks: [
        [-290, -460, 305, 0],
        [-290, -62, 415, 140],
        [-165, 60, 295, 325],
      ],
      rooms: [[-242, -50, 375, 95], hers, den, larder, tank, [-115, 70, 5, 310], [138, 60, 228, 230]],
      mouths: [['top', -115, 250, 5, 328]],
      sandy: [hers, den, larder],
    }),
    plant('star', [60, 230], 44),
    basin('tank', tank, 0.9),
    air('bubbles', [123, -385, 243, -60]),
    fall('shui', [143, -385, 223, 200]),
    exit([300, 18]),
    foodNode([183, -345]),
    sharkNode([8, -329], 'right'),
    { name: 'box' },
    { ...hook, parts: [...(hook.parts ?? []), use(BaitCollider)] },
    pin({ name: 'pin1', at: [230, 165], length: 200, ring: 'right', limits: [0, 150] }),
    pin({
      name: 'pin2',
      opens: [
        [-57, -150, 73, -20],
        [118, -150, 248, -20],
      ],
      at: [140, -86],
      length: 420,
      ring: 'right',
      limits: [0, 330],
    }),
    pin({
      name: 'pin3',
      opens: [[-232, -150, -102, -20]],
      at: [-213, -86],
      length: 236,
      ring: 'left',
      limits: [-150, 0],
    }),
    pin({ name: 'pin4', at: [-120, 165], length: 250, ring: 'left', limits: [-130, 0] }),
  ],
  { at: [-45, 32], scale: 0.93 },
);
