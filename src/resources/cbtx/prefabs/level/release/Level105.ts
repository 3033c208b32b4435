import { board, pull, push } from '../../../../../cbtx/game/define/board.ts';
import { level } from '../../../../../cbtx/game/define/level.ts';

export default level(
  board({
    jars: { deepLeft: [-204, -328], middle: [0, 375] },
    rooms: { highWest: [-204, 337], low: [0, -290] },
    pipes: [
      ['highWest', 'deepLeft'],
      ['middle', 'low'],
      [
        [-204, 60],
        [0, 60],
      ],
    ],
    pins: {
      a: pull('up', [-102, 60], { length: 100 }),
      b: push('left', [0, -60]),
      c: pull('right', [-204, -100], { length: 304 }),
    },
  }),
  {
    jars: { deepLeft: 'poison', middle: 'fire' },
    rooms: { highWest: 'ogre, pit', low: 'girl' },
    guide: ['b', 'c half', 'highWest'],
  },
);
