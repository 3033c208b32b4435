import { board, pull } from '../../../../../cbtx/game/define/board.ts';
import { level } from '../../../../../cbtx/game/define/level.ts';

export default level(
  board({
    jars: { deepLeft: [-204, -328], middle: [0, 375], right: [204, 375] },
    rooms: { centre: [0, 40], low: [0, -290], highWest: [-204, 337] },
    pipes: [
      ['middle', 'centre'],
      ['centre', 'low'],
      ['highWest', 'deepLeft'],
      ['centre', [204, 40]],
      ['right', [204, 40]],
      [[-204, 40], 'centre'],
    ],
    pins: {
      a: pull('left', [0, 265], { length: 100 }),
      b: pull('right', [204, 135]),
      c: pull('down', [-146, 40], { length: 100 }),
      d: pull('left', [-204, -40]),
    },
  }),
  {
    jars: { deepLeft: 'poison', middle: 'half ice', right: 'half ice' },
    rooms: { centre: 'girl, lit pit', low: 'girl', highWest: 'yeti, pit' },
    guide: ['highWest', 'd'],
  },
);
