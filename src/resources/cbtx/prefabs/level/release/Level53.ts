import { board, pull, push } from '../../../../../cbtx/game/define/board.ts';
import { level } from '../../../../../cbtx/game/define/level.ts';

export default level(
  board({
    jars: { right: [204, 375], deepLeft: [-204, -328] },
    rooms: { highWest: [-204, 337], west: [-204, -75], lowEast: [204, -290] },
    pipes: [
      ['deepLeft', 'west'],
      ['west', 'highWest'],
      ['right', 'lowEast'],
      [
        [-204, 140],
        [204, 140],
      ],
    ],
    pins: {
      a: pull('left', [-204, -220]),
      b: pull('right', [204, 250]),
      c: push('right', [-204, 85], { length: 110 }),
    },
    balloons: [[-110, 140]],
  }),
  {
    jars: { right: 'fire', deepLeft: 'poison' },
    rooms: { highWest: 'bat, lit torch', west: 'girl, pit', lowEast: 'golem' },
    guide: ['a', 'b'],
  },
);
