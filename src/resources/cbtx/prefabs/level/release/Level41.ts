import { board, pull, push } from '../../../../../cbtx/game/define/board.ts';
import { level } from '../../../../../cbtx/game/define/level.ts';

export default level(
  board({
    jars: { top: [0, 375], middle: [0, 112] },
    rooms: { lowWest: [-204, -290], lowEast: [204, -290] },
    pipes: [
      ['top', [0, 217], [-204, 217], 'lowWest'],
      [[0, 217], [204, 217], 'lowEast'],
      ['middle', [0, -58]],
      [
        [-204, -58],
        [204, -58],
      ],
    ],
    pins: {
      a: pull('right', [0, 270], { length: 100 }),
      b: pull('right', [0, 14], { length: 100 }),
      c: push('up', [-102, -58], { length: 84 }),
      d: push('up', [102, -58], { length: 84 }),
    },
    planks: [
      [-204, -130],
      [204, -130],
    ],
  }),
  {
    jars: { top: 'fire', middle: 'ice' },
    rooms: { lowWest: 'girl', lowEast: 'ogre' },
    guide: ['d in', 'b', 'a'],
  },
);
