import { board, pull, push } from '../../../../../cbtx/game/define/board.ts';
import { level } from '../../../../../cbtx/game/define/level.ts';

export default level(
  board({
    jars: { right: [204, 375], deepRight: [204, -328] },
    rooms: { lowWest: [-204, -290], low: [0, -290] },
    pipes: [
      ['right', 'deepRight'],
      [[-204, 40], 'lowWest'],
      [[0, 40], 'low'],
      [
        [-204, 40],
        [204, 40],
      ],
    ],
    pins: { a: push('right', [204, 135]), b: pull('up', [102, 40], { length: 100 }) },
  }),
  {
    jars: { right: 'ice', deepRight: 'poison' },
    rooms: { lowWest: 'girl, torch', low: 'yeti, torch' },
    guide: ['a', 'lowWest', 'b'],
  },
);
