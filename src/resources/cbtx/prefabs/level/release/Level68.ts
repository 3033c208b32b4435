import { board, pull } from '../../../../../cbtx/game/define/board.ts';
import { level } from '../../../../../cbtx/game/define/level.ts';

export default level(
  board({
    jars: { deep: [0, -328] },
    rooms: { highWest: [-204, 337], high: [0, 337] },
    pipes: [
      ['high', 'deep'],
      ['highWest', [-204, -80]],
      [
        [-204, -80],
        [0, -80],
      ],
    ],
    pins: { a: pull('right', [-204, 130], { length: 304 }), b: pull('left', [-204, -10]) },
  }),
  { jars: { deep: 'poison' }, rooms: { highWest: 'bat, lit torch', high: 'girl, lit torch' }, guide: ['a half', 'b'] },
);
