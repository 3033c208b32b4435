import { board, pull } from '../../../../../cbtx/game/define/board.ts';
import { level } from '../../../../../cbtx/game/define/level.ts';

export default level(
  board({
    jars: { deepLeft: [-204, -328], deep: [0, -328] },
    rooms: { west: [-204, 40], highWest: [-204, 337], high: [0, 337], east: [204, 40] },
    pipes: [
      ['deepLeft', 'west'],
      ['west', 'highWest'],
      ['deep', 'high'],
      [[0, -125], [204, -125], 'east'],
    ],
    pins: { a: pull('left', [-204, -165]), b: pull('left', [-204, 188]), c: pull('left', [0, -205], { length: 100 }) },
  }),
  {
    jars: { deepLeft: 'poison', deep: 'poison' },
    rooms: { west: 'girl, pit', highWest: 'slime, lit torch', high: 'yeti, torch', east: 'bat, torch' },
    guide: ['a', 'b', 'high', 'east', 'c'],
  },
);
