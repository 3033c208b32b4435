/*
 * Describes one winding passage crossed by five pistons, with a blade at the top of the last shaft
 * and a pin in the side passage to the exit. Each room overlaps the next, so the route is
 * continuous and no pin needs an opening box. The list goes to level with pass_46 and an offset
 * only.
 */
import { level } from '../../../hdqyj/kit/level.ts';
import { pin, piston } from '../../../hdqyj/kit/pins.ts';
import { type Box, rock } from '../../../hdqyj/kit/rock.ts';
import { blade, exit, foodNode, plant } from '../../../hdqyj/kit/things.ts';
import { pass_46 } from '../../../hdqyj/pass/pass_46.ts';

/**
 * Shares its left edge, 475, with the last shaft. The sandy box repeats its other three edges but
 * starts at 640, just past the shaft's right edge at 625.
 */
const wayOut: Box = [475, -130, 985, 30];

/**
 * pin4 is set aside by -60 from y = -360, which gives -420, the middle of the slot from -440 to
 * -400. Moving the slot means adjusting that value as well.
 */
export default level(
  pass_46,
  [
    plant('weed', [-60, 322], 110),
    plant('coral', [880, 122], 84),
    rock({
      blocks: [
        [-340, -490, 250, 330],
        [150, -490, 1040, 130],
        [420, 50, 680, 440],
      ],
      rooms: [
        [-285, -400, -135, 285],
        [-285, 130, 195, 285],
        [45, -445, 195, 285],
        [45, -445, 625, -290],
        [475, -445, 625, 390],
        wayOut,
      ],
      sandy: [[640, -130, 985, 30]],
      slots: [[-335, -440, 100, -400]],
    }),
    plant('star', [-45, -120], 44),
    blade([550, 315], { settime: 0.5, time: 14, d: 560 }),
    exit([880, -58]),
    foodNode([790, -60]),
    piston({ name: 'pin1', at: [-210, -430], towards: 'up', ring: 90, tail: 300, limits: [0, 535] }),
    piston({ name: 'pin2', at: [20, 205], towards: 'right', ring: 45, tail: 330, limits: [-330, 0] }),
    piston({ name: 'pin3', at: [120, -260], towards: 'down', ring: 45, tail: 560, limits: [0, 565] }),
    piston({
      name: 'pin4',
      at: [450, -360],
      towards: 'right',
      ring: 150,
      tail: 260,
      aside: -60,
      board: 60,
      limits: [-430, 0],
    }),
    piston({ name: 'pin5', at: [550, -480], towards: 'up', ring: 70, tail: 260, limits: [0, 310] }),
    pin({ name: 'pin6', at: [712, 30], length: 320, ring: 'top', limits: [0, 260] }),
    { name: 'box' },
  ],
  { at: [30, 0] },
);
