import { board, pull } from '../../../../../cbtx/game/define/board.ts';
import { level } from '../../../../../cbtx/game/define/level.ts';

export default level(
  board({
    jars: { left: [-204, 375], middle: [0, 375], deep: [0, -328] },
    rooms: { west: [-204, 40], centre: [0, 40], east: [204, 40], lowEast: [204, -290] },
    pipes: [
      ['west', 'centre'],
      ['centre', 'east'],
      ['left', 'west'],
      ['middle', 'centre'],
      ['east', 'lowEast'],
      ['west', [-204, -125]],
      [[0, -125], 'deep'],
      [
        [-204, -125],
        [0, -125],
      ],
    ],
    pins: {
      a: pull('right', [-204, 265], { length: 100 }),
      b: pull('left', [0, 265], { length: 100 }),
      c: pull('down', [-102, -125], { length: 100 }),
      d: pull('right', [0, -190], { length: 100 }),
    },
  }),
  {
    jars: { left: 'fire', middle: 'ice', deep: 'poison' },
    rooms: { west: 'yeti, pit', centre: 'girl, pit', east: 'golem, lit pit', lowEast: 'nobody' },
    guide: ['c', 'd', 'west'],
  },
);
