import { board, pull, push } from '../../../../../cbtx/game/define/board.ts';
import { level } from '../../../../../cbtx/game/define/level.ts';

export default level(
  board({
    jars: { middle: [102, 375, 384] },
    rooms: { lowWest: [-204, -290], low: [0, -290], lowEast: [204, -290] },
    pipes: [
      [[-204, 172], 'lowWest'],
      ['middle', [0, 172]],
      [[0, 172], 'low'],
      ['middle', [204, 172]],
      [[204, 172], 'lowEast'],
      [
        [-204, 172],
        [0, 172],
      ],
      [
        [0, 172],
        [204, 172],
      ],
    ],
    pins: {
      a: pull('left', [0, 245], { length: 100 }),
      b: pull('left', [204, -15], { length: 304 }),
      c: pull('right', [204, 245]),
      d: push('up', [-102, 172], { length: 130 }),
      e: push('up', [102, 172], { length: 130 }),
    },
  }),
  {
    jars: { middle: 'ice' },
    rooms: { lowWest: 'girl, pit', low: 'bat, pit', lowEast: 'girl, pit' },
    guide: ['d in', 'a', 'lowWest', 'd', 'lowEast', 'b'],
  },
);
