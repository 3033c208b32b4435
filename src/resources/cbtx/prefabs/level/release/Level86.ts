import { board, pull, push } from '../../../../../cbtx/game/define/board.ts';
import { level } from '../../../../../cbtx/game/define/level.ts';

export default level(
  board({
    jars: { right: [204, 375] },
    rooms: { centre: [0, 40], east: [204, 40], lowEast: [204, -290] },
    pipes: [
      ['right', 'east'],
      ['east', 'lowEast'],
      [[0, 225], 'centre'],
      [
        [0, 225],
        [204, 225],
      ],
    ],
    pins: { a: pull('right', [204, 265]), b: push('right', [0, 185]) },
  }),
  {
    jars: { right: 'ice' },
    rooms: { centre: 'girl', east: 'girl, lit torch', lowEast: 'slime, torch' },
    guide: ['b in', 'a'],
  },
);
