import { board, pull } from '../../../../../cbtx/game/define/board.ts';
import { level } from '../../../../../cbtx/game/define/level.ts';

export default level(
  board({
    jars: { deepLeft: [-204, -328], middle: [0, 375] },
    rooms: { west: [-204, 40], east: [204, 40], lowEast: [204, -290] },
    pipes: [
      ['west', 'deepLeft'],
      ['east', 'lowEast'],
      ['middle', [0, -125]],
      [[0, 40], 'east'],
      [
        [-204, -125],
        [0, -125],
      ],
    ],
    pins: {
      a: pull('right', [0, 265], { length: 100 }),
      b: pull('down', [58, 40], { length: 100 }),
      c: pull('left', [0, -40], { length: 100 }),
    },
  }),
  {
    jars: { deepLeft: 'poison', middle: 'fire' },
    rooms: { west: 'girl, torch', east: 'golem, torch', lowEast: 'girl' },
    guide: ['c', 'b', 'east'],
  },
);
