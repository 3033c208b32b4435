import { board, pull, push } from '../../../../../cbtx/game/define/board.ts';
import { level } from '../../../../../cbtx/game/define/level.ts';

export default level(
  board({
    jars: { left: [-90, 375] },
    rooms: { lowWest: [-105, -270], low: [95, -270] },
    pipes: [
      ['left', [-90, 0], 'lowWest'],
      [[56, 269], [56, 0], 'low'],
      [
        [-90, 160],
        [56, 160],
      ],
    ],
    pins: { a: pull('right', [-90, 235], { length: 246 }), c: push('up', [-22, 160], { length: 100 }) },
    corn: [
      [-90, -60],
      [56, 146],
    ],
    stones: { ball: [56, 269] },
  }),
  { jars: { left: 'fire' }, rooms: { lowWest: 'girl', low: 'ogre' }, guide: ['c in', 'a'] },
);
