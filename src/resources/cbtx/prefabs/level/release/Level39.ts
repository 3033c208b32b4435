import { board, pull } from '../../../../../cbtx/game/define/board.ts';
import { level } from '../../../../../cbtx/game/define/level.ts';

export default level(
  board({
    jars: { deep: [0, -328] },
    rooms: { west: [-204, 140], centre: [0, 20], east: [204, 20] },
    pipes: [
      ['deep', 'centre'],
      [[0, -185], [-204, -185], 'west'],
      ['centre', 'east'],
      [[-62, 200], 'centre'],
    ],
    pins: { a: pull('right', [0, -228]), b: pull('right', [0, -134]) },
    ice: [[-62, 165]],
  }),
  {
    jars: { deep: 'poison' },
    rooms: { west: 'bat, lit torch', centre: 'girl, pit', east: 'girl' },
    guide: ['b', 'a'],
  },
);
