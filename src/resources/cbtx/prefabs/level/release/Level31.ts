import { board, pull } from '../../../../../cbtx/game/define/board.ts';
import { level } from '../../../../../cbtx/game/define/level.ts';

export default level(
  board({
    jars: { deepLeft: [-204, -328], middle: [0, 375] },
    rooms: { west: [-204, 40], low: [0, -290], east: [204, 40], lowEast: [204, -290] },
    pipes: [
      ['deepLeft', 'west'],
      ['middle', 'low'],
      ['east', 'lowEast'],
      [[0, 185], [204, 185], 'east'],
    ],
    pins: { a: pull('left', [-204, -165]), b: pull('right', [0, 250], { length: 100 }), c: pull('right', [204, -125]) },
  }),
  {
    jars: { deepLeft: 'poison', middle: 'ice' },
    rooms: { west: 'yeti, lit torch', low: 'girl, pit', east: 'girl, pit', lowEast: 'bat' },
    guide: ['a', 'c', 'low', 'east', 'b'],
  },
);
