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
        [0, 170],
        [204, 170],
      ],
      [
        [-204, 10],
        [0, 10],
      ],
    ],
    pins: {
      a: pull('left', [0, 240], { length: 100 }),
      b: pull('right', [204, 240]),
      c: pull('left', [-204, -85]),
      d: pull('right', [204, -85]),
    },
  }),
  {
    jars: { middle: 'half fire', right: 'ice' },
    rooms: { lowWest: 'slime, torch', low: 'girl, lit torch', lowEast: 'girl' },
    guide: ['b', 'c'],
  },
);
