/*
 * Describes two vertical shafts above a shared ground chamber, with a tank in the right one and a
 * small pit underneath. The shark and the lantern fish are wrapped in nodes named upper and lower
 * that have no position of their own. Lock colours link the first three pins, and the list goes to
 * level with pass_50.
 */
import { level } from '../../../hdqyj/kit/level.ts';
import { pin } from '../../../hdqyj/kit/pins.ts';
import { type Box, rock } from '../../../hdqyj/kit/rock.ts';
import { lanternFish, sharkNode } from '../../../hdqyj/kit/shark.ts';
import { exit, foodNode, padlock, plant } from '../../../hdqyj/kit/things.ts';
import { basin, fall } from '../../../hdqyj/kit/water.ts';
import { pass_50 } from '../../../hdqyj/pass/pass_50.ts';

/**
 * Floor of the ground chamber and the pond. The exit is placed 67 above it, at -321, so it follows
 * this value while the pins nearby do not.
 */
const GROUND = -388;
/**
 * Covers only the upper part of its shaft, which goes on down to -115. pin5 lies at y = 58, just
 * under the tank's bottom at 66, and the fall starts at 70, slightly inside it.
 */
const tank: Box = [60, 66, 205, 262];
/**
 * Its ceiling at -198 is 83 below the shafts' bottoms at -115; pin6 has one opening for each
 * shaft, both running from -240 to -60.
 */
const ground: Box = [-415, GROUND, 205, -198];

/**
 * The colours form a chain: pin2 matches lock1, which shares pin1's x of 10, and pin1 matches
 * lock3, which shares pin3's y of 185. Recolouring a pin means recolouring its lock.
 */
export default level(
  pass_50,
  [
    plant('weed', [-230, 338], 110),
    plant('coral', [300, 338], 84),
    rock({
      blocks: [
        [-260, -200, 350, 345],
        [-460, -435, 350, -110],
        [5, -595, 262, -380],
      ],
      rooms: [[-215, -115, -85, 325], [60, -115, 205, 262], ground, [50, -550, 216, -440]],
      slots: [
        [-256, 168, 42, 202],
        [-310, -172, 346, -138],
        [-25, 293, 345, 327],
        [-10, -430, 345, -396],
      ],
    }),
    basin('tank', tank, 0.85),
    basin('pond', [-411, GROUND, 201, -310], 1),
    fall('shui', [75, -112, 190, 70]),
    { name: 'maelstrom', at: [132, -496], size: [92, 92], look: 'own/sea-vortex' },
    exit([-375, GROUND + 67]),
    foodNode([-150, 232]),
    { name: 'upper', children: [sharkNode([132, 165], 'left', 0, 0, 0.8)] },
    { name: 'lower', children: [lanternFish([-150, -45])] },
    { name: 'box' },
    pin({ name: 'pin1', opensLock: '#ff9fb2', at: [10, 285], length: 236, ring: 'top', limits: [0, 150] }),
    pin({
      name: 'pin2',
      opensLock: '#9be7c4',
      at: [154, 310],
      length: 352,
      ring: 'right',
      tail: 204,
      limits: [0, 290],
    }),
    pin({ name: 'pin3', at: [-96, 185], length: 252, ring: 'right', tail: 45, limits: [-220, 0] }),
    pin({ name: 'pin4', at: [290, 190], length: 186, ring: 'bottom', limits: [-200, 0] }),
    pin({ name: 'pin5', at: [164, 58], length: 224, ring: 'right', limits: [0, 70] }),
    pin({
      name: 'pin6',
      opens: [
        [-210, -240, -90, -60],
        [66, -240, 199, -60],
      ],
      at: [-38, -155],
      length: 502,
      ring: 'left',
      limits: [0, 505],
    }),
    pin({ name: 'pin7', opens: [[72, -460, 192, -350]], at: [101, -413], length: 198, ring: 'left', limits: [0, 235] }),
    pin({ name: 'pin8', at: [-35, -326], length: 256, ring: 'bottom', limits: [-185, 0] }),
    padlock('lock1', [10, 310], false, '#9be7c4'),
    padlock('lock3', [10, 185], false, '#ff9fb2'),
  ],
  { at: [0, 10], scale: 0.85 },
);
