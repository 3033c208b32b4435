import { board, pull } from '../../../../../cbtx/game/define/board.ts';
import { level } from '../../../../../cbtx/game/define/level.ts';

export default level(
  board({
    jars: { left: [-204, 375], right: [204, 375] },
    rooms: { lowWest: [-204, -290], low: [0, -290], east: [204, 0] },
    pipes: [
      ['left', 'lowWest'],
      [
        [-204, 232],
        [-40, 232],
        [-40, -290],
      ],
      ['right', 'east'],
      ['east', [55, 0], [55, -85], [-40, -85]],
    ],
    pins: { a: pull('right', [-204, 155], { length: 264 }), b: pull('right', [204, 255]) },
    corn: [[-40, -140]],
  }),
  {
    jars: { left: 'fire', right: 'ice' },
    rooms: { lowWest: 'slime', low: 'girl', east: 'yeti' },
    guide: ['a', 'b'],
  },
);
