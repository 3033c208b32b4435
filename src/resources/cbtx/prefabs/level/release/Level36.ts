import { board, pull } from '../../../../../cbtx/game/define/board.ts';
import { level } from '../../../../../cbtx/game/define/level.ts';

export default level(
  board({
    jars: { deepLeft: [-204, -328] },
    rooms: { highWest: [-204, 300], centre: [0, 80], lowEast: [204, -260] },
    pipes: [
      ['deepLeft', 'highWest'],
      [[-204, -150], [0, -150], 'centre'],
      ['centre', [204, 80], 'lowEast'],
    ],
    pins: { a: pull('left', [-204, -220]) },
    sponges: [[0, -85]],
    ice: [[140, 80]],
  }),
  {
    jars: { deepLeft: 'poison' },
    rooms: { highWest: 'bat, lit torch', centre: 'girl, pit', lowEast: 'yeti, pit' },
    guide: ['centre', 'a'],
  },
);
