import { board, pull } from '../../../../../cbtx/game/define/board.ts';
import { level } from '../../../../../cbtx/game/define/level.ts';

export default level(
  board({
    jars: { deepLeft: [-204, -328], right: [204, 375], left: [-204, 375] },
    rooms: { centre: [0, 40], low: [0, -290] },
    pipes: [
      ['centre', 'low'],
      ['left', 'deepLeft'],
      ['centre', [204, 40]],
      ['right', [204, 40]],
      [[-204, 40], 'centre'],
    ],
    pins: {
      a: pull('left', [-204, 175]),
      b: pull('right', [204, 135]),
      c: pull('down', [-146, 40], { length: 100 }),
      d: pull('left', [-204, -40]),
    },
  }),
  {
    jars: { deepLeft: 'poison', right: 'fire', left: 'ice' },
    rooms: { centre: 'girl, lit pit', low: 'golem, pit' },
    guide: ['a', 'c'],
  },
);
