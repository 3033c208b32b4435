import { board, pull } from '../../../../../cbtx/game/define/board.ts';
import { level } from '../../../../../cbtx/game/define/level.ts';

export default level(
  board({
    jars: { left: [-204, 375], right: [204, 375] },
    rooms: { lowWest: [-204, -290], low: [0, -290], lowEast: [204, -290] },
    pipes: [
      ['left', 'lowWest'],
      ['right', 'lowEast'],
      [[0, 170], 'low'],
      [
        [-204, 170],
        [0, 170],
      ],
      [
        [0, 10],
        [204, 10],
      ],
    ],
    pins: {
      a: pull('left', [204, 240], { length: 304 }),
      b: pull('left', [204, 90], { length: 304 }),
      c: pull('right', [-204, -85], { length: 304 }),
    },
  }),
  {
    jars: { left: 'ice', right: 'ice' },
    rooms: { lowWest: 'slime, pit', low: 'yeti, pit', lowEast: 'girl, pit' },
    guide: ['c', 'lowEast', 'b'],
  },
);
