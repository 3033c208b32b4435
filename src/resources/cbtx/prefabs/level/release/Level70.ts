import { board, pull } from '../../../../../cbtx/game/define/board.ts';
import { level } from '../../../../../cbtx/game/define/level.ts';

export default level(
  board({
    jars: { deepLeft: [-204, -328], right: [204, 375] },
    rooms: { centre: [0, 40], east: [204, 40] },
    pipes: [
      ['centre', 'east'],
      ['right', 'east'],
      [[-204, 40], 'centre'],
      [[-204, 40], 'deepLeft'],
    ],
    pins: {
      a: pull('left', [204, 265], { length: 100 }),
      b: pull('right', [204, 185]),
      c: pull('down', [-146, 40], { length: 100 }),
    },
  }),
  {
    jars: { deepLeft: 'poison', right: 'ice' },
    rooms: { centre: 'ogre, torch', east: 'girl, lit torch' },
    guide: ['b', 'a'],
  },
);
