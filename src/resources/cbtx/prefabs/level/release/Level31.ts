import { board, pull } from '../../../../../cbtx/game/define/board.ts';
import { level } from '../../../../../cbtx/game/define/level.ts';

export default level(
  board({
    jars: { left: [-204, 375], right: [204, 375] },
    rooms: { lowWest: [-204, -290], low: [0, -130], lowEast: [204, -290] },
    pipes: [
      ['left', 'lowWest'],
      ['right', 'lowEast'],
      [
        [-204, 190],
        [204, 190],
      ],
      [[0, 190], 'low'],
    ],
    pins: { a: pull('left', [-204, 262]), b: pull('right', [204, 262]) },
    ice: [[0, 40]],
  }),
  {
    jars: { left: 'fire', right: 'ice' },
    rooms: { lowWest: 'ogre, lit pit', low: 'girl, pit', lowEast: 'yeti' },
    guide: ['low', 'a'],
  },
);
