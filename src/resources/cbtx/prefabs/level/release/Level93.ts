import { board, pull } from '../../../../../cbtx/game/define/board.ts';
import { level } from '../../../../../cbtx/game/define/level.ts';

export default level(
  board({
    jars: { top: [56, 375] },
    rooms: { west: [-204, -60], centre: [0, -60], east: [204, -60] },
    pipes: [
      ['top', [56, 70], 'centre'],
      [[56, 225], [-160, 225], [-160, 70], 'west'],
      [[56, 225], [160, 225], [160, 70], 'east'],
      [[-235, 124], [-235, 70], 'west'],
      [[0, 124], 'centre'],
      [[235, 124], [235, 70], 'east'],
    ],
    pins: { a: pull('right', [56, 268]) },
    ice: [
      [-235, 90],
      [0, 90],
      [235, 90],
    ],
    stones: { ball: [-235, 124], block: [0, 124], round: [235, 124] },
  }),
  {
    jars: { top: 'ice' },
    rooms: { west: 'slime, pit', centre: 'yeti, pit', east: 'girl, pit' },
    guide: ['west', 'centre'],
  },
);
