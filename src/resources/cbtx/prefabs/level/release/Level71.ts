import { board, pull } from '../../../../../cbtx/game/define/board.ts';
import { level } from '../../../../../cbtx/game/define/level.ts';

export default level(
  board({
    jars: { top: [102, 295, 290], deepLeft: [-204, -328] },
    rooms: { highWest: [-204, 337], west: [-204, -70], low: [0, -290] },
    pipes: [
      ['top', [204, 100], [-204, 100], 'west'],
      ['top', [0, 180], 'low'],
      ['deepLeft', 'west'],
      ['highWest', 'west'],
    ],
    pins: { a: pull('left', [204, 180], { length: 304 }), b: pull('left', [-204, -218]) },
    bridges: [[0, 100]],
  }),
  {
    jars: { top: 'ice', deepLeft: 'poison' },
    rooms: { highWest: 'bat, lit torch', west: 'girl, pit', low: 'yeti' },
    guide: ['b', 'a'],
  },
);
