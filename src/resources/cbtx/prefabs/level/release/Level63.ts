import { board, pull } from '../../../../../cbtx/game/define/board.ts';
import { level } from '../../../../../cbtx/game/define/level.ts';

export default level(
  board({
    jars: { deepLeft: [-204, -328], right: [204, 375] },
    rooms: { highWest: [-204, 337], low: [0, -290] },
    pipes: [
      ['highWest', 'deepLeft'],
      ['right', [204, 60]],
      [[0, 60], 'low'],
      [
        [0, 60],
        [204, 60],
      ],
    ],
    pins: { a: pull('right', [-204, -10], { length: 304 }) },
  }),
  {
    jars: { deepLeft: 'poison', right: 'half fire' },
    rooms: { highWest: 'bat, pit', low: 'girl' },
    guide: ['a half', 'highWest'],
  },
);
