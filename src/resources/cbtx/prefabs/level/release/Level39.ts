import { board, pull } from '../../../../../cbtx/game/define/board.ts';
import { level } from '../../../../../cbtx/game/define/level.ts';

export default level(
  board({
    jars: { left: [-204, 375] },
    rooms: { lowWest: [-204, -290], low: [0, -290] },
    pipes: [
      ['left', 'lowWest'],
      [[-204, 200], [204, 200], [204, -20], [0, -20], 'low'],
      [
        [102, 370],
        [102, -20],
      ],
    ],
    pins: {
      a: pull('right', [102, 336]),
      b: pull('left', [102, 166], { length: 100 }),
      c: pull('left', [-204, 265]),
    },
    bridges: [[102, 200]],
    stones: { ball: [102, 370] },
  }),
  { jars: { left: 'fire' }, rooms: { lowWest: 'ogre', low: 'girl' }, guide: ['a', 'b', 'c'] },
);
