import { board, pull } from '../../../../../cbtx/game/define/board.ts';
import { level } from '../../../../../cbtx/game/define/level.ts';

export default level(
  board({
    jars: { left: [-204, 375] },
    rooms: { lowWest: [-204, -290], low: [0, -290] },
    pipes: [
      ['left', 'lowWest'],
      [
        [-204, 220],
        [204, 220],
        [204, -60],
        [0, -60],
      ],
      [[0, 220], 'low'],
      [
        [102, 254],
        [102, -60],
      ],
    ],
    pins: { a: pull('left', [-204, 277]), b: pull('left', [102, 90], { length: 202 }) },
    planks: [[102, 220]],
    stones: { ball: [102, 254] },
  }),
  {
    jars: { left: 'fire' },
    rooms: { lowWest: 'ogre', low: 'girl' },
    guide: ['b half', 'a'],
  },
);
