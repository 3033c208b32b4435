import { board, pull, push } from '../../../../../cbtx/game/define/board.ts';
import { level } from '../../../../../cbtx/game/define/level.ts';

export default level(
  board({
    jars: { middle: [0, 375] },
    rooms: { lowWest: [-204, -290], low: [0, -290], lowEast: [204, -290] },
    pipes: [
      [
        [-204, 172],
        [-204, -118],
      ],
      [[-204, -118], 'lowWest'],
      ['middle', [0, 172]],
      [
        [0, 172],
        [0, -118],
      ],
      [[0, -118], 'low'],
      [[204, 172], 'lowEast'],
      [
        [-204, 172],
        [0, 172],
      ],
      [
        [0, 172],
        [204, 172],
      ],
      [
        [-204, -118],
        [0, -118],
      ],
    ],
    pins: {
      a: pull('left', [-204, -160]),
      b: pull('right', [0, 245], { length: 100 }),
      c: pull('left', [0, 25], { length: 100 }),
      d: push('up', [102, 172], { length: 130 }),
    },
  }),
  {
    jars: { middle: 'ice' },
    rooms: { lowWest: 'golem, torch', low: 'girl, pit', lowEast: 'girl' },
    guide: ['a', 'd in', 'low', 'b'],
  },
);
