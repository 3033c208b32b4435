import { board, pull, push } from '../../../../../cbtx/game/define/board.ts';
import { level } from '../../../../../cbtx/game/define/level.ts';

export default level(
  board({
    jars: { deepLeft: [-204, -328], middle: [0, 375] },
    rooms: { highWest: [-204, 337], low: [0, -290], lowEast: [204, -290] },
    pipes: [
      ['highWest', 'deepLeft'],
      ['middle', 'low'],
      [[204, 60], 'lowEast'],
      [
        [0, 60],
        [204, 60],
      ],
    ],
    pins: {
      a: pull('left', [0, 185], { length: 100 }),
      b: push('up', [102, 60], { length: 170 }),
      c: pull('left', [-204, -100]),
    },
  }),
  {
    jars: { deepLeft: 'poison', middle: 'fire' },
    rooms: { highWest: 'slime, lit torch', low: 'yeti', lowEast: 'girl' },
    guide: ['b in', 'a', 'c'],
  },
);
