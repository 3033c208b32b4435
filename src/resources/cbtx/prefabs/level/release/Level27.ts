import { board, pull } from '../../../../../cbtx/game/define/board.ts';
import { level } from '../../../../../cbtx/game/define/level.ts';

export default level(
  board({
    jars: { top: [0, 375], deepLeft: [-204, -328] },
    rooms: { west: [-204, 60], centre: [0, 60], east: [204, 60] },
    pipes: [
      ['top', 'centre'],
      ['deepLeft', 'west'],
      [[-204, -150], [0, -150], 'centre'],
      [[0, -150], [204, -150], 'east'],
    ],
    pins: { a: pull('right', [0, 240]), b: pull('left', [-204, -210]) },
    sponges: [[0, -90]],
  }),
  {
    jars: { top: 'ice', deepLeft: 'poison' },
    rooms: { west: 'girl, pit', centre: 'slime as girl', east: 'bat, lit torch' },
    guide: ['a', 'b'],
  },
);
