import { board, pull } from '../../../../../cbtx/game/define/board.ts';
import { level } from '../../../../../cbtx/game/define/level.ts';

export default level(
  board({
    jars: { deep: [-150, -328] },
    rooms: { west: [-150, 180], east: [150, 180], centre: [0, -60] },
    pipes: [
      ['deep', 'west'],
      ['west', 'east'],
      [[-150, -130], 'centre'],
      [[0, 100], 'centre'],
    ],
    pins: { a: pull('left', [-150, -195]) },
    ice: [[0, 100]],
  }),
  {
    jars: { deep: 'poison' },
    rooms: { west: 'girl, torch', east: 'bat, torch', centre: 'yeti, torch' },
    guide: ['a', 'east', 'centre'],
  },
);
