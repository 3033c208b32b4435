import { board, pull, push } from '../../../../../cbtx/game/define/board.ts';
import { level } from '../../../../../cbtx/game/define/level.ts';

export default level(
  board({
    jars: { middle: [0, 375], right: [204, 375] },
    rooms: { lowWest: [-204, -290], low: [0, -290], lowEast: [204, -290] },
    pipes: [
      ['right', 'lowEast'],
      ['middle', [0, 60]],
      [[0, -80], 'low'],
      [[-204, 60], 'lowWest'],
      [
        [0, 200],
        [204, 200],
      ],
      [
        [0, -80],
        [204, -80],
      ],
      [
        [-204, 60],
        [204, 60],
      ],
    ],
    pins: {
      a: pull('right', [0, 130], { length: 100 }),
      b: pull('left', [204, 130], { length: 100 }),
      c: push('down', [-102, 60], { length: 170 }),
    },
  }),
  {
    jars: { middle: 'ice', right: 'fire' },
    rooms: { lowWest: 'girl', low: 'bat', lowEast: 'girl, lit torch' },
    guide: ['c in', 'a'],
  },
);
