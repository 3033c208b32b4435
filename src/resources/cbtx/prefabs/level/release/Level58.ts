import { board, pull, push } from '../../../../../cbtx/game/define/board.ts';
import { level } from '../../../../../cbtx/game/define/level.ts';

export default level(
  board({
    jars: { left: [-204, 375], middle: [0, 375] },
    rooms: { lowWest: [-204, -290], low: [0, -290], lowEast: [204, -290] },
    pipes: [
      ['left', 'lowWest'],
      [[-204, 190], [204, 190], 'lowEast'],
      ['middle', 'low'],
      [
        [0, 10],
        [-102, 10],
        [-102, -70],
        [-204, -70],
      ],
    ],
    pins: {
      a: pull('left', [-204, 262]),
      b: pull('right', [0, 262], { length: 100 }),
      c: push('left', [-204, 100], { length: 80 }),
    },
    corn: [[-204, -128]],
    bridges: [[0, 190]],
  }),
  {
    jars: { left: 'fire', middle: 'ice' },
    rooms: { lowWest: 'girl', low: 'yeti', lowEast: 'ogre' },
    guide: ['a', 'b'],
  },
);
