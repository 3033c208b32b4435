import { board, pull } from '../../../../../cbtx/game/define/board.ts';
import { level } from '../../../../../cbtx/game/define/level.ts';

export default level(
  board({
    jars: { deepLeft: [-204, -328], middle: [0, 375], deepRight: [204, -328] },
    rooms: { west: [-204, 40], highWest: [-204, 337], low: [0, -290], east: [204, 40], highEast: [204, 337] },
    pipes: [
      ['deepLeft', 'west'],
      ['west', 'highWest'],
      ['middle', 'low'],
      ['deepRight', 'east'],
      ['east', 'highEast'],
    ],
    pins: { a: pull('left', [-204, -165]), b: pull('right', [0, 40], { length: 100 }), c: pull('right', [204, -165]) },
  }),
  {
    jars: { deepLeft: 'poison', middle: 'ice', deepRight: 'poison' },
    rooms: { west: 'bat, pit', highWest: 'girl, pit', low: 'bat, pit', east: 'yeti, lit pit', highEast: 'bat, pit' },
    guide: ['b', 'west', 'a', 'highEast', 'c'],
  },
);
