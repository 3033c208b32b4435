import { board, pull } from '../../../../../cbtx/game/define/board.ts';
import { level } from '../../../../../cbtx/game/define/level.ts';

export default level(
  board({
    jars: { left: [-204, 375], middle: [0, 375], right: [204, 375] },
    rooms: { west: [-204, 40], low: [0, -290], east: [204, 40], lowEast: [204, -290] },
    pipes: [
      ['left', 'west'],
      ['right', 'east'],
      ['middle', 'low'],
      ['west', [-204, -125]],
      [[0, 40], 'east'],
      [[204, 225], 'lowEast'],
      [
        [-204, -125],
        [0, -125],
      ],
    ],
    pins: {
      a: pull('left', [-204, 265]),
      b: pull('right', [204, 265]),
      c: pull('left', [0, 135], { length: 100 }),
      d: pull('right', [0, -40], { length: 100 }),
    },
  }),
  {
    jars: { left: 'fire', middle: 'fire', right: 'ice' },
    rooms: { west: 'slime', low: 'girl, pit', east: 'bat', lowEast: 'ogre' },
    guide: ['b', 'low', 'd', 'a'],
  },
);
