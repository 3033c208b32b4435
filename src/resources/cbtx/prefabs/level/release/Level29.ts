import { board, pull } from '../../../../../cbtx/game/define/board.ts';
import { level } from '../../../../../cbtx/game/define/level.ts';

export default level(
  board({
    jars: { top: [-102, 295, 290], deepRight: [204, -328] },
    rooms: { west: [-204, 50], low: [0, -150], highEast: [204, 337] },
    pipes: [
      ['top', [-204, 180], 'west'],
      ['top', [0, 180], 'low'],
      ['deepRight', [204, -190], 'low'],
      ['west', [204, 50], 'highEast'],
    ],
    pins: { a: pull('right', [-204, 190], { length: 304 }), b: pull('right', [204, -225]) },
    sponges: [
      [-58, 50],
      [0, -4],
    ],
  }),
  {
    jars: { top: 'ice', deepRight: 'poison' },
    rooms: { west: 'yeti', low: 'girl', highEast: 'bat, lit torch' },
    guide: ['a half', 'b'],
  },
);
