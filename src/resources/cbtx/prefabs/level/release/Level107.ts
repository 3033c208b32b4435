import { board, pull } from '../../../../../cbtx/game/define/board.ts';
import { level } from '../../../../../cbtx/game/define/level.ts';

export default level(
  board({
    jars: { left: [-204, 375], middle: [0, 375] },
    rooms: { west: [-204, 40], lowWest: [-204, -290], lowEast: [204, -290] },
    pipes: [
      ['left', 'west'],
      ['middle', [0, -125]],
      ['west', [204, 40]],
      [[-204, -125], 'lowWest'],
      [[204, 225], 'lowEast'],
      [
        [0, 225],
        [204, 225],
      ],
      [
        [-204, -125],
        [0, -125],
      ],
    ],
    pins: {
      a: pull('left', [0, 265], { length: 100 }),
      b: pull('left', [-204, 185]),
      c: pull('down', [-56, 40], { length: 100 }),
      d: pull('down', [102, 40], { length: 100 }),
    },
  }),
  {
    jars: { left: 'ice', middle: 'fire' },
    rooms: { west: 'yeti', lowWest: 'girl, lit pit', lowEast: 'golem, lit pit' },
    guide: ['b', 'c', 'a'],
  },
);
