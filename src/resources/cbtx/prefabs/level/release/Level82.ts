import { board, pull, push } from '../../../../../cbtx/game/define/board.ts';
import { level } from '../../../../../cbtx/game/define/level.ts';

export default level(
  board({
    jars: { left: [-204, 375] },
    rooms: { lowWest: [-204, -290], low: [0, -290], lowEast: [204, -290] },
    pipes: [
      ['left', 'lowWest'],
      [[0, 400], 'low'],
      [
        [-204, 130],
        [0, 130],
      ],
      [[0, 30], [204, 30], 'lowEast'],
    ],
    pins: {
      a: pull('left', [-204, 250]),
      b: pull('right', [0, 290]),
      c: pull('right', [0, 96], { length: 100 }),
      d: push('right', [0, -4], { length: 130 }),
    },
    stones: { upper: [0, 324], lower: [0, 130] },
  }),
  {
    jars: { left: 'fire' },
    rooms: { lowWest: 'yeti', low: 'ogre', lowEast: 'girl' },
    guide: ['c', 'd in', 'b', 'a'],
  },
);
