import { board, pull } from '../../../../../cbtx/game/define/board.ts';
import { level } from '../../../../../cbtx/game/define/level.ts';

export default level(
  board({
    jars: { deepLeft: [-204, -328], middle: [0, 375], deep: [0, -328], right: [204, 375] },
    rooms: { highWest: [-204, 337], centre: [0, 40], east: [204, 40], lowEast: [204, -290] },
    pipes: [
      ['deepLeft', 'highWest'],
      ['middle', 'centre'],
      ['deep', 'centre'],
      ['right', 'east'],
      ['east', 'lowEast'],
      [
        [0, 185],
        [204, 185],
      ],
    ],
    pins: {
      a: pull('left', [-204, 40]),
      b: pull('right', [0, 250], { length: 100 }),
      c: pull('right', [0, -165], { length: 100 }),
      d: pull('right', [204, 250]),
    },
  }),
  {
    jars: { deepLeft: 'poison', middle: 'ice', deep: 'poison', right: 'fire' },
    rooms: { highWest: 'girl, lit pit', centre: 'yeti', east: 'girl, pit', lowEast: 'bat' },
    guide: ['east', 'b'],
  },
);
