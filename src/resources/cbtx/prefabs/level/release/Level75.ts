import { board, pull } from '../../../../../cbtx/game/define/board.ts';
import { level } from '../../../../../cbtx/game/define/level.ts';

export default level(
  board({
    jars: { right: [204, 375] },
    rooms: { lowWest: [-204, -290], low: [0, -290], lowEast: [204, -290] },
    pipes: [
      ['right', 'lowEast'],
      [[0, 200], 'low'],
      [[-204, 200], 'lowWest'],
    ],
    pins: { a: pull('right', [-204, 166], { length: 304 }), b: pull('right', [204, 262]) },
    stones: { ball: [-204, 200], other: [0, 200] },
  }),
  {
    jars: { right: 'fire' },
    rooms: { lowWest: 'ogre', low: 'girl as golem', lowEast: 'slime as girl' },
    guide: ['a half', 'b'],
  },
);
