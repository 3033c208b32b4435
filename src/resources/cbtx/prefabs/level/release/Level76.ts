import { board, pull } from '../../../../../cbtx/game/define/board.ts';
import { level } from '../../../../../cbtx/game/define/level.ts';

export default level(
  board({
    jars: { left: [-204, 375], middle: [0, 375], right: [204, 375] },
    rooms: { west: [-204, 40], low: [0, -290], lowEast: [204, -290], lowWest: [-204, -290] },
    pipes: [
      ['left', 'west'],
      ['middle', 'low'],
      ['right', [204, 40]],
      [[204, -125], 'lowEast'],
      [[-204, -125], 'lowWest'],
      [
        [204, 40],
        [0, 40],
      ],
      [
        [-204, -125],
        [204, -125],
      ],
    ],
    pins: {
      a: pull('right', [-204, 265], { length: 304 }),
      b: pull('right', [204, 175]),
      c: pull('right', [0, -40], { length: 100 }),
    },
  }),
  {
    jars: { left: 'half ice', middle: 'half ice', right: 'half ice' },
    rooms: { west: 'slime, pit', low: 'golem, pit', lowEast: 'girl, pit', lowWest: 'girl, pit' },
    guide: ['a', 'lowEast', 'lowWest', 'c'],
  },
);
