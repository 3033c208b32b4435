import { board, pull } from '../../../../../cbtx/game/define/board.ts';
import { level } from '../../../../../cbtx/game/define/level.ts';

export default level(
  board({
    jars: { middle: [0, 375], right: [204, 375] },
    rooms: { lowWest: [-204, -290], low: [0, -290], lowEast: [204, -290] },
    pipes: [
      ['middle', 'low'],
      ['right', 'lowEast'],
      [[-204, 170], 'lowWest'],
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
      a: pull('left', [0, 240], { length: 100 }),
      b: pull('right', [204, 90]),
      c: pull('right', [0, -85], { length: 100 }),
    },
  }),
  {
    jars: { middle: 'ice', right: 'fire' },
    rooms: { lowWest: 'golem', low: 'girl', lowEast: 'slime, lit pit' },
    guide: ['b', 'a'],
  },
);
