import { board, pull, push } from '../../../../../cbtx/game/define/board.ts';
import { level } from '../../../../../cbtx/game/define/level.ts';

export default level(
  board({
    jars: { deepLeft: [-204, -328] },
    rooms: { highEast: [204, 337], east: [204, 70], low: [0, -290] },
    pipes: [
      ['deepLeft', [-130, -90], [204, -90], 'east'],
      [[0, 375], 'low'],
      [[0, 337], 'highEast'],
    ],
    pins: {
      a: pull('left', [0, 303]),
      b: pull('left', [-130, -190]),
      c: push('left', [0, -124], { length: 100 }),
    },
    stones: { ball: [0, 337] },
  }),
  {
    jars: { deepLeft: 'poison' },
    rooms: { highEast: 'ogre, lit torch', east: 'bat, lit torch', low: 'girl' },
    guide: ['c in', 'b', 'a'],
  },
);
