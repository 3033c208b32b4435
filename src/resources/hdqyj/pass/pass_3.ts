/*
 * Lays out the wide scene for pass_3, with a long corridor, a shaft, a water tank, a larder and a
 * pit. One floor height ties the corridor, the larder, the waterfall and the fire together. Two
 * pins start with no travel, and each has a padlock where another pin crosses it.
 */
import { level } from '../../../hdqyj/kit/level.ts';
import { pin } from '../../../hdqyj/kit/pins.ts';
import { type Box, rock } from '../../../hdqyj/kit/rock.ts';
import { sharkNode } from '../../../hdqyj/kit/shark.ts';
import { blade, foodNode, padlock, plant } from '../../../hdqyj/kit/things.ts';
import { basin, fall, steam } from '../../../hdqyj/kit/water.ts';
import { pass_3 } from '../../../hdqyj/pass/pass_3.ts';

const FLOOR = -132;
const tank: Box = [-872, 118, -690, 225];
const larder: Box = [-1640, FLOOR, -1290, 232];
const pit: Box = [-1640, -405, -1290, -182];

/**
 * lock1 sits where jg1 at y 82 crosses jg2 at x -235, and lock2 where jg3 at y 84 crosses jg4 at x
 * -915, so these pairs must move together. jg5 spans -204 to 236 and slides down up to 480: its
 * top end passes the upper opening after 131 and the lower one after 356. jg6 likewise passes its
 * right opening before its left.
 */
export default level(pass_3, [
  plant('weed', [-380, 122], 110),
  plant('coral', [-560, 122], 84),
  plant('weed', [-1560, 282], 110),
  rock({
    blocks: [
      [-1690, -180, 155, 130],
      [-155, -100, 155, 480],
      [-920, 50, -640, 275],
      [-1690, -455, -1240, 285],
      [-1300, 50, -960, 285],
    ],
    rooms: [[-1242, FLOOR, 105, 48], [-105, -90, 105, 435], tank, [-1242, 92, -1010, 232], larder, pit],
    sandy: [pit],
  }),
  plant('star', [130, 200], 44),
  basin('tank', tank, 0.75),
  fall('shui', [-848, FLOOR, -786, 140]),
  {
    name: 'fire',
    at: [-815, FLOOR],
    size: [80, 80],
    anchor: [0.5, 0],
    hidden: true,
    opacity: 0,
    look: 'own/sea-fire',
  },
  steam([-815, -70]),
  blade([0, 385], { settime: 0.5, time: 26, d: 425 }),
  { name: 'chukou', at: [-1590, -130] },
  foodNode([-1540, -60]),
  sharkNode([-1125, 155], 'left'),
  { name: 'box' },
  pin({ name: 'jg1', at: [-320, 82], length: 250, ring: 'left', limits: [-115, 0] }),
  pin({ name: 'jg2', at: [-235, 12], length: 304, ring: 'top', limits: [0, 0] }),
  pin({ name: 'jg3', opens: [[-858, 30, -776, 140]], at: [-780, 84], length: 330, ring: 'right', limits: [0, 115] }),
  pin({ name: 'jg4', at: [-915, -86], length: 280, ring: 'bottom', limits: [0, 0] }),
  pin({
    name: 'jg5',
    opens: [
      [-1310, 105, -1210, 215],
      [-1310, -120, -1210, 36],
    ],
    at: [-1266, 16],
    length: 440,
    ring: 'bottom',
    limits: [-480, 0],
    pace: 2.6,
  }),
  pin({
    name: 'jg6',
    opens: [
      [-1440, -200, -1310, -110],
      [-1610, -200, -1480, -110],
    ],
    at: [-1478, -157],
    length: 380,
    ring: 'left',
    limits: [-480, 0],
    pace: 2.6,
  }),
  padlock('lock1', [-235, 82]),
  padlock('lock2', [-915, 84]),
]);
