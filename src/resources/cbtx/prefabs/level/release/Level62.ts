import { board, pull } from '../../../../../cbtx/game/define/board.ts';
import { level } from '../../../../../cbtx/game/define/level.ts';

export default level(
  board({
    jars: { left: [-204, 375] },
    rooms: { lowWest: [-204, -290], low: [0, -290], lowEast: [204, -290] },
    pipes: [
      ['left', 'lowWest'],
      [[0, 350], 'low'],
      [[-204, 150], [204, 150], 'lowEast'],
    ],
    pins: { a: pull('left', [-204, 265]), b: pull('right', [0, 316]), c: pull('left', [-204, -60]) },
    glass: [[0, 40]],
    stones: { ball: [0, 350] },
  }),
  {
    jars: { left: 'fire' },
    rooms: { lowWest: 'girl as yeti', low: 'bat as girl', lowEast: 'ogre' },
    guide: ['a', 'b'],
  },
);
