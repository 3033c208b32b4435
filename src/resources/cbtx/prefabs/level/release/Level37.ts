import { board, pull } from '../../../../../cbtx/game/define/board.ts';
import { level } from '../../../../../cbtx/game/define/level.ts';

export default level(
  board({
    jars: { left: [-204, 375], middle: [0, 375] },
    rooms: { west: [-204, 40], low: [0, -290], lowEast: [204, -290], lowWest: [-204, -290] },
    pipes: [
      ['left', 'west'],
      ['middle', 'low'],
      ['west', [0, 40]],
      [[204, -125], 'lowEast'],
      [[-204, -125], 'lowWest'],
      [
        [-204, -125],
        [204, -125],
      ],
    ],
    pins: { a: pull('right', [-204, 265], { length: 304 }), b: pull('right', [0, -40], { length: 100 }) },
  }),
  {
    jars: { left: 'fire', middle: 'ice' },
    rooms: { west: 'golem', low: 'ogre, torch', lowEast: 'slime, torch', lowWest: 'girl, lit pit' },
    guide: ['a', 'b'],
  },
);
