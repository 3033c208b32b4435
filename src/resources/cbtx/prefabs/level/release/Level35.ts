import { board, pull } from '../../../../../cbtx/game/define/board.ts';
import { level } from '../../../../../cbtx/game/define/level.ts';

export default level(
  board({
    jars: { left: [-204, 375], deepLeft: [-204, -328] },
    rooms: { centre: [0, 40], east: [204, 40] },
    pipes: [
      ['centre', 'east'],
      ['left', 'deepLeft'],
      [[-204, 40], 'centre'],
    ],
    pins: { a: pull('left', [-204, 135]), b: pull('down', [-146, 40], { length: 100 }), c: pull('left', [-204, -190]) },
  }),
  {
    jars: { left: 'ice', deepLeft: 'poison' },
    rooms: { centre: 'ogre, pit', east: 'girl, lit pit' },
    guide: ['a', 'b'],
  },
);
