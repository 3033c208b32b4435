import { board, pull } from '../../../../../cbtx/game/define/board.ts';
import { level } from '../../../../../cbtx/game/define/level.ts';

export default level(
  board({
    jars: { middle: [0, 375], right: [204, 375] },
    rooms: { lowWest: [-204, -290], low: [0, -290], lowEast: [204, -290] },
    pipes: [
      ['middle', 'low'],
      ['right', 'lowEast'],
      [[-204, 10], 'lowWest'],
      [
        [-204, 10],
        [204, 10],
      ],
    ],
    pins: {
      a: pull('left', [204, 240], { length: 304 }),
      b: pull('left', [0, 90], { length: 100 }),
      c: pull('left', [0, -85], { length: 100 }),
    },
  }),
  {
    jars: { middle: 'half fire', right: 'ice' },
    rooms: { lowWest: 'slime, lit pit', low: 'girl', lowEast: 'bat' },
    guide: ['b', 'a'],
  },
);
