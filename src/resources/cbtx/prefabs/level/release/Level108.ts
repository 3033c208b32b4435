import { board, pull } from '../../../../../cbtx/game/define/board.ts';
import { level } from '../../../../../cbtx/game/define/level.ts';

export default level(
  board({
    jars: { right: [150, 150] },
    rooms: { west: [-125, 40], low: [18, -290] },
    pipes: [
      [[-125, 244], 'west'],
      [[18, 84], 'low'],
      ['right', [150, -85], [18, -85]],
    ],
    pins: { a: pull('right', [150, 50]), b: pull('right', [150, -35]) },
    ice: [
      [-125, 190],
      [18, 50],
    ],
    sponges: [[18, -140]],
    stones: { ball: [-125, 224], round: [18, 84] },
  }),
  {
    jars: { right: 'ice' },
    rooms: { west: 'slime, pit', low: 'girl' },
    guide: ['a', 'b', 'west'],
  },
);
