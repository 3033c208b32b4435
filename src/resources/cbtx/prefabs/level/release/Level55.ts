import { board, pull } from '../../../../../cbtx/game/define/board.ts';
import { level } from '../../../../../cbtx/game/define/level.ts';

export default level(
  board({
    jars: { left: [-204, 375], deepLeft: [-204, -328], middle: [0, 375] },
    rooms: { west: [-204, 40], centre: [0, 40], east: [204, 40] },
    pipes: [
      ['west', 'centre'],
      ['centre', 'east'],
      ['left', 'west'],
      ['middle', 'centre'],
      ['centre', [0, -125]],
      [[-204, -125], 'deepLeft'],
      [
        [-204, -125],
        [0, -125],
      ],
    ],
    pins: {
      a: pull('left', [-204, 185]),
      b: pull('left', [0, 185], { length: 100 }),
      c: pull('down', [-102, -125], { length: 100 }),
    },
  }),
  {
    jars: { left: 'fire', deepLeft: 'poison', middle: 'ice' },
    rooms: { west: 'ogre, lit pit', centre: 'yeti, pit', east: 'girl, pit' },
    guide: ['c', 'centre'],
  },
);
