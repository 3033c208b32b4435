import { board, pull } from '../../../../../cbtx/game/define/board.ts';
import { level } from '../../../../../cbtx/game/define/level.ts';

export default level(
  board({
    jars: { left: [-204, 375], right: [204, 375] },
    rooms: { centre: [0, 40], east: [204, 40], lowEast: [204, -290] },
    pipes: [
      ['centre', 'east'],
      ['right', 'east'],
      ['centre', [0, -125]],
      ['left', [-204, -125]],
      [[204, -125], 'lowEast'],
      [[-204, 40], 'centre'],
      [
        [-204, -125],
        [204, -125],
      ],
    ],
    pins: {
      a: pull('right', [204, 265]),
      b: pull('left', [-204, 135]),
      c: pull('down', [-146, 40], { length: 100 }),
      d: pull('left', [-204, -40]),
    },
  }),
  {
    jars: { left: 'ice', right: 'ice' },
    rooms: { centre: 'yeti, pit', east: 'girl, pit', lowEast: 'girl, pit' },
    guide: ['east', 'lowEast', 'a'],
  },
);
