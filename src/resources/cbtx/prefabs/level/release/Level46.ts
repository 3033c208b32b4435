import { board, pull, push } from '../../../../../cbtx/game/define/board.ts';
import { level } from '../../../../../cbtx/game/define/level.ts';

export default level(
  board({
    jars: { deepLeft: [-204, -328], right: [204, 375] },
    rooms: { highWest: [-204, 337], low: [0, -290], lowEast: [204, -290] },
    pipes: [
      ['highWest', 'deepLeft'],
      ['right', 'lowEast'],
      [[0, 60], 'low'],
      [
        [0, 60],
        [204, 60],
      ],
    ],
    pins: { a: push('up', [102, 60], { length: 170 }), b: pull('right', [0, -60], { length: 100 }) },
  }),
  {
    jars: { deepLeft: 'poison', right: 'half ice' },
    rooms: { highWest: 'ogre, pit', low: 'yeti, pit', lowEast: 'girl, lit pit' },
    guide: ['a', 'b', 'highWest'],
  },
);
