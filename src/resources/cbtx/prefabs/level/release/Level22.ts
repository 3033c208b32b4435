import { board, pull } from '../../../../../cbtx/game/define/board.ts';
import { level } from '../../../../../cbtx/game/define/level.ts';

export default level(
  board({
    jars: { left: [-204, 375], middle: [0, 375] },
    rooms: { lowWest: [-204, -290], low: [0, -290] },
    pipes: [
      ['middle', 'low'],
      ['left', [-204, 200]],
      [[-204, 60], 'lowWest'],
      [
        [-204, 200],
        [0, 200],
      ],
      [
        [-204, 60],
        [0, 60],
      ],
    ],
    pins: { a: pull('left', [0, 130], { length: 100 }), b: pull('right', [-204, -130], { length: 304 }) },
  }),
  { jars: { left: 'fire', middle: 'ice' }, rooms: { lowWest: 'yeti', low: 'girl' }, guide: ['a', 'b half'] },
);
