import { board, pull } from '../../../../../cbtx/game/define/board.ts';
import { level } from '../../../../../cbtx/game/define/level.ts';

export default level(
  board({
    jars: { deepLeft: [-204, -328] },
    rooms: { highWest: [-204, 337], low: [0, -150], highEast: [204, 290] },
    pipes: [
      ['highWest', 'deepLeft'],
      [[-204, -110], 'low'],
      [
        [-204, 150],
        [0, 150],
      ],
      ['highEast', [0, 290], 'low'],
    ],
    pins: { a: pull('right', [0, 116], { length: 100 }), b: pull('left', [-204, -200]) },
    stones: { ball: [0, 150] },
  }),
  {
    jars: { deepLeft: 'poison' },
    rooms: { highWest: 'bat, torch', low: 'ogre, pit', highEast: 'girl, lit torch' },
    guide: ['b', 'highWest', 'low'],
  },
);
