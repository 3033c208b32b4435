import { board, pull } from '../../../../../cbtx/game/define/board.ts';
import { level } from '../../../../../cbtx/game/define/level.ts';

export default level(
  board({
    jars: { left: [-204, 375], deepRight: [204, -328] },
    rooms: { high: [30, 337], lowWest: [-204, -290], low: [0, -290] },
    pipes: [
      ['left', 'lowWest'],
      ['high', 'low'],
      [
        [-204, 100],
        [30, 100],
      ],
      ['deepRight', [204, -215], 'low'],
    ],
    pins: { a: pull('left', [-204, 165]), b: pull('up', [146, -215], { length: 100 }) },
    planks: [[-90, 100]],
    corn: [[30, 10]],
  }),
  {
    jars: { left: 'fire', deepRight: 'poison' },
    rooms: { high: 'bat, lit torch', lowWest: 'slime', low: 'girl, pit' },
    guide: ['b', 'a'],
  },
);
