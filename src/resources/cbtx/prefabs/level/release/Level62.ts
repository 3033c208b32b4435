import { board, pull } from '../../../../../cbtx/game/define/board.ts';
import { level } from '../../../../../cbtx/game/define/level.ts';

export default level(
  board({
    jars: { deepLeft: [-204, -328], right: [204, 375] },
    rooms: { centre: [0, 40], low: [0, -290], highWest: [-204, 337], lowEast: [204, -290] },
    pipes: [
      ['centre', 'low'],
      ['centre', [204, 40]],
      ['highWest', [-204, -125]],
      ['right', [204, 40]],
      [[-204, 40], 'centre'],
      [[204, 225], 'lowEast'],
      [[-204, 40], 'deepLeft'],
    ],
    pins: {
      a: pull('right', [204, 135]),
      b: pull('down', [-146, 40], { length: 100 }),
      c: pull('down', [148, 40], { length: 100 }),
      d: pull('left', [-204, -190]),
    },
  }),
  {
    jars: { deepLeft: 'poison', right: 'ice' },
    rooms: { centre: 'girl, lit pit', low: 'slime, torch', highWest: 'girl, pit', lowEast: 'golem, torch' },
    guide: ['a', 'c'],
  },
);
