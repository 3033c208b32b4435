import { board, pull } from '../../../../../cbtx/game/define/board.ts';
import { level } from '../../../../../cbtx/game/define/level.ts';

export default level(
  board({
    jars: { left: [-204, 375], right: [204, 375] },
    rooms: { lowWest: [-204, -290], low: [0, -290], lowEast: [204, -290] },
    pipes: [
      ['left', 'lowWest'],
      ['right', 'lowEast'],
      [[0, -80], 'low'],
      [
        [-204, 200],
        [204, 200],
      ],
      [
        [-204, -80],
        [204, -80],
      ],
    ],
    pins: {
      a: pull('left', [-204, 130]),
      b: pull('right', [204, -10]),
      c: pull('up', [102, -80], { length: 100 }),
      d: pull('right', [204, -130]),
    },
  }),
  {
    jars: { left: 'ice', right: 'fire' },
    rooms: { lowWest: 'bat', low: 'ogre, lit pit', lowEast: 'girl, pit' },
    guide: ['c', 'b'],
  },
);
