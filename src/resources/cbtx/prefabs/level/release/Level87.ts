import { board, pull } from '../../../../../cbtx/game/define/board.ts';
import { level } from '../../../../../cbtx/game/define/level.ts';

export default level(
  board({
    jars: { left: [-204, 260], right: [204, 260] },
    rooms: { lowWest: [-204, -260], low: [0, -260], lowEast: [204, -260] },
    pipes: [
      ['left', 'lowWest'],
      ['right', 'lowEast'],
      [
        [-204, 20],
        [204, 20],
      ],
      [[0, 20], 'low'],
    ],
    pins: { a: pull('right', [204, 110]), b: pull('left', [-204, 110]), c: pull('right', [0, -14], { length: 100 }) },
    stones: { ball: [0, 20] },
  }),
  {
    jars: { left: 'ice', right: 'fire' },
    rooms: { lowWest: 'girl, torch', low: 'slime', lowEast: 'ogre, lit pit' },
    guide: ['lowWest', 'b', 'a', 'c'],
  },
);
