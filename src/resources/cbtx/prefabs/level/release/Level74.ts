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
    ],
    pins: {
      a: pull('left', [-204, 188]),
      b: pull('right', [0, 225], { length: 100 }),
      c: pull('right', [0, -165], { length: 100 }),
      d: pull('right', [204, 225]),
    },
  }),
  {
    jars: { deepLeft: 'poison', middle: 'half fire', deep: 'poison', right: 'half ice' },
    rooms: { highWest: 'ogre, torch', centre: 'girl, lit pit', east: 'girl, lit pit', lowEast: 'bat' },
    guide: ['d', 'highWest', 'a'],
  },
);
