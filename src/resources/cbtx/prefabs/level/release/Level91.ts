import { board, pull } from '../../../../../cbtx/game/define/board.ts';
import { level } from '../../../../../cbtx/game/define/level.ts';

export default level(
  board({
    jars: { top: [0, 375], deepLeft: [-110, -328] },
    rooms: { west: [-204, 60], centre: [0, 60], lowEast: [150, -290] },
    pipes: [
      ['top', 'centre'],
      ['centre', 'west'],
      ['centre', [150, 60]],
      [[150, 100], 'lowEast'],
      ['deepLeft', [-110, -120], [150, -120]],
    ],
    pins: { a: pull('left', [0, 240]), b: pull('right', [150, 26]) },
    stones: { ball: [150, 60] },
  }),
  {
    jars: { top: 'ice', deepLeft: 'poison' },
    rooms: { west: 'yeti', centre: 'girl, pit', lowEast: 'ogre, lit torch' },
    guide: ['centre', 'a', 'b'],
  },
);
