import { board, pull, push } from '../../../../../cbtx/game/define/board.ts';
import { level } from '../../../../../cbtx/game/define/level.ts';

export default level(
  board({
    jars: { deepLeft: [-204, -328], right: [204, 375], middle: [0, 375] },
    rooms: { west: [-204, 40], centre: [0, 40], lowEast: [204, -290] },
    pipes: [
      ['west', 'centre'],
      ['right', 'lowEast'],
      ['centre', [204, 40]],
      ['middle', [0, -125]],
      [[-204, -125], 'deepLeft'],
      [
        [0, -125],
        [-204, -125],
      ],
    ],
    pins: {
      a: pull('left', [204, 265], { length: 304 }),
      b: push('up', [148, 40], { length: 170 }),
      c: pull('right', [204, -40]),
      d: pull('down', [-102, -125], { length: 100 }),
    },
  }),
  {
    jars: { deepLeft: 'poison', right: 'fire', middle: 'ice' },
    rooms: { west: 'golem', centre: 'girl, pit', lowEast: 'girl, pit' },
    guide: ['centre', 'a'],
  },
);
