import { board, pull } from '../../../../../cbtx/game/define/board.ts';
import { level } from '../../../../../cbtx/game/define/level.ts';

export default level(
  board({
    jars: { middle: [0, 375], right: [204, 375], deep: [0, -328] },
    rooms: { lowWest: [-204, -290], centre: [0, 40], lowEast: [204, -290] },
    pipes: [
      ['middle', 'centre'],
      ['centre', 'deep'],
      ['right', 'lowEast'],
      ['centre', [204, 40]],
      [[-204, -125], 'lowWest'],
      [
        [-204, -125],
        [0, -125],
      ],
    ],
    pins: {
      a: pull('left', [204, 265], { length: 304 }),
      b: pull('right', [204, 135]),
      c: pull('left', [0, -190], { length: 100 }),
    },
  }),
  {
    jars: { middle: 'half fire', right: 'ice', deep: 'poison' },
    rooms: { lowWest: 'slime', centre: 'yeti, lit pit', lowEast: 'girl, lit torch' },
    guide: ['b', 'a'],
  },
);
