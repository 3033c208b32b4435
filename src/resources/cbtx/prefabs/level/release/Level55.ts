import { board, pull } from '../../../../../cbtx/game/define/board.ts';
import { level } from '../../../../../cbtx/game/define/level.ts';

export default level(
  board({
    jars: { middle: [0, 375], deep: [0, -328], right: [204, 375] },
    rooms: { lowWest: [-204, -290], east: [204, 40], lowEast: [204, -290] },
    pipes: [
      ['right', 'east'],
      ['east', 'lowEast'],
      ['middle', 'deep'],
      [[-204, -125], 'lowWest'],
      [[0, 40], 'east'],
      [
        [-204, -125],
        [0, -125],
      ],
    ],
    pins: {
      a: pull('left', [0, 265], { length: 100 }),
      b: pull('right', [204, 185]),
      c: pull('left', [0, 135], { length: 100 }),
      d: pull('left', [0, -40], { length: 100 }),
    },
  }),
  {
    jars: { middle: 'half fire', deep: 'poison', right: 'ice' },
    rooms: { lowWest: 'girl', east: 'ogre, lit pit', lowEast: 'yeti' },
    guide: ['c', 'a'],
  },
);
