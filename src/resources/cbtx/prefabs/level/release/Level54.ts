import { board, pull } from '../../../../../cbtx/game/define/board.ts';
import { level } from '../../../../../cbtx/game/define/level.ts';

export default level(
  board({
    jars: { middle: [0, 375], right: [204, 375] },
    rooms: { lowWest: [-204, -290], lowEast: [204, -290] },
    pipes: [
      ['right', 'lowEast'],
      ['middle', [0, -60]],
      [[-204, -60], 'lowWest'],
      [
        [0, 190],
        [204, 190],
      ],
      [
        [-204, -60],
        [204, -60],
      ],
    ],
    pins: {
      a: pull('right', [204, 250]),
      b: pull('up', [102, 190], { length: 100 }),
      c: pull('left', [204, 65], { length: 304 }),
    },
  }),
  {
    jars: { middle: 'half fire', right: 'ice' },
    rooms: { lowWest: 'golem', lowEast: 'girl, torch' },
    guide: ['a', 'lowEast', 'c'],
  },
);
