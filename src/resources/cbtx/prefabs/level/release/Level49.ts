import { board, pull } from '../../../../../cbtx/game/define/board.ts';
import { level } from '../../../../../cbtx/game/define/level.ts';

export default level(
  board({
    jars: { top: [0, 375] },
    rooms: { west: [-204, -60], centre: [0, -60], east: [204, -60] },
    pipes: [
      ['top', 'centre'],
      [[0, 225], [-204, 225], 'west'],
      [[0, 225], [204, 225], 'east'],
    ],
    pins: { a: pull('right', [0, 268]) },
    ice: [
      [-204, 90],
      [204, 90],
    ],
    stones: { ball: [-204, 124], round: [204, 124] },
  }),
  {
    jars: { top: 'ice' },
    rooms: { west: 'slime, pit', centre: 'yeti', east: 'girl, pit' },
    guide: ['west', 'a'],
  },
);
