import { board, pull } from '../../../../../cbtx/game/define/board.ts';
import { level } from '../../../../../cbtx/game/define/level.ts';

export default level(
  board({
    jars: { deepLeft: [-204, -328], middle: [0, 375], right: [204, 375] },
    rooms: { west: [-204, 40], centre: [0, 40], low: [0, -290] },
    pipes: [
      ['west', 'centre'],
      ['west', 'deepLeft'],
      ['middle', 'centre'],
      ['centre', [204, 40]],
      ['right', [204, -125]],
      [[0, -125], 'low'],
      [
        [0, -125],
        [204, -125],
      ],
    ],
    pins: {
      a: pull('right', [0, 265], { length: 100 }),
      b: pull('right', [204, 265]),
      c: pull('down', [148, 40], { length: 100 }),
      d: pull('left', [-204, -190]),
    },
  }),
  {
    jars: { deepLeft: 'poison', middle: 'fire', right: 'ice' },
    rooms: { west: 'slime, pit', centre: 'girl', low: 'bat' },
    guide: ['b', 'd', 'west'],
  },
);
