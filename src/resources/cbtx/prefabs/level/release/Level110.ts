import { board, pull } from '../../../../../cbtx/game/define/board.ts';
import { level } from '../../../../../cbtx/game/define/level.ts';

export default level(
  board({
    jars: { deepLeft: [-160, -328, 130] },
    rooms: { highWest: [-160, 300, 224], east: [142, 150], low: [0, -238, 140], lowEast: [190, -238] },
    pipes: [
      ['deepLeft', 'highWest'],
      [
        [-160, -170],
        [0, -170],
      ],
      [[0, 269], 'low'],
      [[0, -15], [190, -15], 'lowEast'],
    ],
    pins: { a: pull('left', [-160, -222]) },
    dynamite: [[0, 235]],
    sponges: [[0, -85]],
    ice: [[0, 70]],
    stones: { ball: [0, 269] },
  }),
  {
    jars: { deepLeft: 'poison' },
    rooms: { highWest: 'bat, lit torch', east: 'ogre, torch', low: 'girl, torch', lowEast: 'yeti' },
    guide: ['east', 'a'],
  },
);
