import { board, pull } from '../../../../../cbtx/game/define/board.ts';
import { level } from '../../../../../cbtx/game/define/level.ts';

export default level(
  board({
    jars: { middle: [0, 375], left: [-204, 375] },
    rooms: { lowWest: [-204, -290], low: [0, -290], lowEast: [204, -290] },
    pipes: [
      ['middle', 'low'],
      ['left', [-204, 40]],
      [[-204, -125], 'lowWest'],
      [[204, -125], 'lowEast'],
      [
        [-204, 40],
        [0, 40],
      ],
      [
        [-204, -125],
        [204, -125],
      ],
    ],
    pins: {
      a: pull('left', [0, 265], { length: 100 }),
      b: pull('right', [-204, 175], { length: 304 }),
      c: pull('up', [-102, -125], { length: 100 }),
    },
  }),
  {
    jars: { middle: 'ice', left: 'fire' },
    rooms: { lowWest: 'girl', low: 'girl, lit pit', lowEast: 'ogre' },
    guide: ['a', 'b'],
  },
);
