import { board, pull } from '../../../../../cbtx/game/define/board.ts';
import { level } from '../../../../../cbtx/game/define/level.ts';

export default level(
  board({
    jars: { deepLeft: [-112, -328] },
    rooms: { west: [-112, 40], highWest: [-112, 337], centre: [112, 40] },
    pipes: [
      ['deepLeft', 'west'],
      ['west', 'highWest'],
      [[-112, -125], [112, -125], 'centre'],
    ],
    pins: { a: pull('left', [-112, -205]), b: pull('left', [-112, 188]) },
  }),
  {
    jars: { deepLeft: 'poison' },
    rooms: { west: 'girl, pit', highWest: 'yeti, lit torch', centre: 'bat, lit torch' },
    guide: ['a', 'b'],
  },
);
