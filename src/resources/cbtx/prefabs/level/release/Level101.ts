import { board, pull } from '../../../../../cbtx/game/define/board.ts';
import { level } from '../../../../../cbtx/game/define/level.ts';

export default level(
  board({
    jars: { left: [-204, 375], middle: [0, 375] },
    rooms: { lowWest: [-204, -290], low: [0, -140], lowEast: [204, -290] },
    pipes: [
      ['left', [-204, 210], [204, 210], 'lowEast'],
      [[-204, 210], 'lowWest'],
      ['middle', [0, 40]],
      [
        [-204, 40],
        [204, 40],
      ],
    ],
    pins: { a: pull('left', [-204, 265]), b: pull('right', [0, 265], { length: 100 }), c: pull('left', [-204, 125]) },
    dynamite: [[102, 40]],
    bridges: [[0, 210]],
  }),
  {
    jars: { left: 'ice', middle: 'fire' },
    rooms: { lowWest: 'yeti', low: 'ogre', lowEast: 'girl, lit torch' },
    guide: ['a', 'b'],
  },
);
