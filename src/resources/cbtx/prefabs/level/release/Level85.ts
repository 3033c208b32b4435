import { board, pull } from '../../../../../cbtx/game/define/board.ts';
import { level } from '../../../../../cbtx/game/define/level.ts';

export default level(
  board({
    jars: { middle: [0, 375] },
    rooms: { west: [-204, 40], lowWest: [-204, -290], lowEast: [204, -290] },
    pipes: [
      ['west', 'lowWest'],
      ['middle', [0, 40]],
      [[-204, 225], 'west'],
      [[204, 40], 'lowEast'],
      [
        [-204, 225],
        [0, 225],
      ],
      [
        [0, 40],
        [204, 40],
      ],
    ],
    pins: { a: pull('right', [0, 265], { length: 100 }), b: pull('right', [-204, 185], { length: 304 }) },
  }),
  { jars: { middle: 'ice' }, rooms: { west: 'ogre', lowWest: 'yeti', lowEast: 'girl' }, guide: ['a', 'b half'] },
);
