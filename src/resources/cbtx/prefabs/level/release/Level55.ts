import { board, pull, push } from '../../../../../cbtx/game/define/board.ts';
import { level } from '../../../../../cbtx/game/define/level.ts';

export default level(
  board({
    jars: { middle: [0, 375], right: [204, 375], deep: [0, -328] },
    rooms: { lowWest: [-204, -290], centre: [0, 40], lowEast: [204, -290] },
    pipes: [
      ['middle', 'centre'],
      ['right', 'lowEast'],
      ['centre', [204, 40]],
      [[-204, 40], 'centre'],
      [[0, -125], 'deep'],
      [[-204, 40], 'lowWest'],
      [
        [0, -125],
        [-204, -125],
      ],
    ],
    pins: {
      a: pull('right', [0, 265], { length: 100 }),
      b: pull('right', [204, 135]),
      c: pull('down', [-146, 40], { length: 100 }),
      d: push('up', [148, 40], { length: 170 }),
      e: pull('left', [0, -190], { length: 100 }),
    },
  }),
  {
    jars: { middle: 'ice', right: 'ice', deep: 'poison' },
    rooms: { lowWest: 'bat', centre: 'yeti', lowEast: 'girl, pit' },
    guide: ['c', 'd in', 'a'],
  },
);
