import { board, pull } from '../../../../../cbtx/game/define/board.ts';
import { level } from '../../../../../cbtx/game/define/level.ts';

export default level(
  board({
    jars: { left: [-204, 375], middle: [0, 375] },
    rooms: { lowWest: [-204, -290], low: [0, -290], lowEast: [204, -290] },
    pipes: [
      ['left', 'lowWest'],
      ['middle', 'low'],
      [[204, 60], 'lowEast'],
      [
        [-204, 60],
        [204, 60],
      ],
    ],
    pins: {
      a: pull('right', [-204, 185], { length: 100 }),
      b: pull('left', [0, 185], { length: 100 }),
      c: pull('down', [-102, 60], { length: 100 }),
      d: pull('left', [-204, -60]),
      e: pull('right', [204, -60]),
    },
  }),
  {
    jars: { left: 'fire', middle: 'ice' },
    rooms: { lowWest: 'girl', low: 'slime', lowEast: 'bat, lit pit' },
    guide: ['c', 'a', 'e'],
  },
);
