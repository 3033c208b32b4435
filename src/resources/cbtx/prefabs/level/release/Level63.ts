import { board, pull } from '../../../../../cbtx/game/define/board.ts';
import { level } from '../../../../../cbtx/game/define/level.ts';

export default level(
  board({
    jars: { left: [-204, 375], deep: [0, -328] },
    rooms: { highEast: [204, 337], east: [204, 40] },
    pipes: [
      ['highEast', 'east'],
      ['east', [204, -125]],
      ['left', [-204, 40]],
      [[0, -125], 'deep'],
      [[-204, 40], 'east'],
      [
        [0, -125],
        [204, -125],
      ],
    ],
    pins: { a: pull('left', [-204, 265]), b: pull('left', [-204, 135]), c: pull('right', [0, -190], { length: 100 }) },
  }),
  { jars: { left: 'ice', deep: 'poison' }, rooms: { highEast: 'girl, lit pit', east: 'bat, pit' }, guide: ['a', 'b'] },
);
