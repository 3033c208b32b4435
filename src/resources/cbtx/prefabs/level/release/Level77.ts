import { board, pull } from '../../../../../cbtx/game/define/board.ts';
import { level } from '../../../../../cbtx/game/define/level.ts';

export default level(
  board({
    jars: { left: [-204, 375] },
    rooms: { east: [165, 90], lowWest: [-204, -290], low: [0, -290] },
    pipes: [
      ['left', 'lowWest'],
      [[0, 350], 'low'],
      [
        [-204, 90],
        [0, 90],
      ],
      [
        [-204, -60],
        [0, -60],
      ],
    ],
    pins: { a: pull('right', [0, 316]), b: pull('up', [-102, 90], { length: 100 }), c: pull('left', [-204, 15]) },
    planks: [[0, -145]],
    dynamite: [[0, 90]],
    stones: { ball: [0, 350] },
  }),
  {
    jars: { left: 'fire' },
    rooms: { east: 'ogre', lowWest: 'yeti', low: 'girl' },
    guide: ['a', 'b'],
  },
);
