import { board, pull } from '../../../../../cbtx/game/define/board.ts';
import { level } from '../../../../../cbtx/game/define/level.ts';

export default level(
  board({
    jars: { left: [-204, 375], middle: [0, 375] },
    rooms: { lowWest: [-204, -290], low: [0, -290], lowEast: [204, -290] },
    pipes: [
      ['left', [-204, 200]],
      ['middle', [0, 200]],
      [[-204, 60], 'lowWest'],
      [[0, 60], 'low'],
      [[204, 200], 'lowEast'],
      [
        [-204, 200],
        [204, 200],
      ],
      [
        [-204, 60],
        [204, 60],
      ],
    ],
    pins: { a: pull('right', [-204, 255], { length: 304 }), b: pull('right', [-204, -10], { length: 304 }) },
  }),
  {
    jars: { left: 'fire', middle: 'ice' },
    rooms: { lowWest: 'golem', low: 'girl', lowEast: 'girl, torch' },
    guide: ['b half', 'lowEast', 'a'],
  },
);
