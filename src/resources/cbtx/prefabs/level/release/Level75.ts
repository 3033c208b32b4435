import { board, pull } from '../../../../../cbtx/game/define/board.ts';
import { level } from '../../../../../cbtx/game/define/level.ts';

export default level(
  board({
    jars: { right: [204, 375], left: [-204, 375] },
    rooms: { lowWest: [-204, -290], low: [0, -290], lowEast: [204, -290] },
    pipes: [
      ['left', 'lowWest'],
      ['right', 'lowEast'],
      [[0, 200], 'low'],
      [
        [-204, 200],
        [0, 200],
      ],
      [
        [0, -80],
        [204, -80],
      ],
    ],
    pins: { a: pull('left', [204, 130], { length: 304 }), b: pull('right', [-204, -10], { length: 304 }) },
  }),
  {
    jars: { right: 'fire', left: 'ice' },
    rooms: { lowWest: 'girl, pit', low: 'girl, pit', lowEast: 'ogre' },
    guide: ['lowWest', 'b', 'low', 'a'],
  },
);
