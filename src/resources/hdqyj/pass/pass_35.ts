/*
 * Lays out the scene for pass_35: two rooms on the left and a stack of three on the right, with a
 * narrow shaft to the top for the bait. Each pin carries one opening that bridges the rock between
 * two of these rooms. The bait node is made first and then copied into the list with a collider
 * added.
 */
import { use } from '../../../engine/scene-data.ts';
import { BaitCollider } from '../../../hdqyj/BaitCollider.ts';
import { level } from '../../../hdqyj/kit/level.ts';
import { fight } from '../../../hdqyj/kit/mermaid.ts';
import { pin } from '../../../hdqyj/kit/pins.ts';
import { type Box, rock } from '../../../hdqyj/kit/rock.ts';
import { fishNode, sharkNode } from '../../../hdqyj/kit/shark.ts';
import { bait, exit, foodNode, plant } from '../../../hdqyj/kit/things.ts';
import { pass_35 } from '../../../hdqyj/pass/pass_35.ts';

const hers: Box = [-190, -325, -15, -135];
const larder: Box = [50, -325, 365, -185];
const hook = bait([92, 215], 700);

/**
 * The mouth and the shaft both run from 62 to 122, centred on the bait at x 92. The bait keeps the
 * parts it came with and gains BaitCollider at the end; the empty fallback covers a bait without
 * parts, which could not be spread.
 */
export default level(
  pass_35,
  [
    plant('weed', [-170, 248], 110),
    plant('coral', [330, -150], 84),
    rock({
      blocks: [
        [-236, -370, 130, 255],
        [10, -370, 265, 362],
        [10, -370, 412, -145],
      ],
      rooms: [[50, 165, 218, 318], [50, -80, 218, 115], larder, [-190, -10, -15, 208], hers, [62, 260, 122, 350]],
      mouths: [['top', 62, 318, 122, 365]],
      sandy: [hers, larder],
    }),
    plant('star', [30, -130], 40),
    exit([310, -257]),
    foodNode([134, -265]),
    { name: 'large', children: [sharkNode([134, 3], 'left')] },
    { name: 'small', children: [fishNode([-103, 117], 0x8ec5ff)] },
    { name: 'box' },
    { ...hook, parts: [...(hook.parts ?? []), use(BaitCollider)] },
    fight,
    pin({ name: 'pin1', opens: [[72, -220, 192, -40]], at: [175, -110], length: 240, ring: 'right', limits: [0, 150] }),
    pin({ name: 'pin2', opens: [[62, 60, 200, 200]], at: [175, 140], length: 240, ring: 'right', limits: [0, 160] }),
    pin({ name: 'pin3', opens: [[-60, 2, 90, 112]], at: [17, 190], length: 410, ring: 'top', limits: [0, 195] }),
    pin({
      name: 'pin4',
      opens: [[-178, -180, -28, 30]],
      at: [-140, -72],
      length: 256,
      ring: 'left',
      limits: [-265, 0],
    }),
  ],
  { at: [-65, -10], scale: 0.93 },
);
