import { board, pull } from '../../../../../cbtx/game/define/board.ts';
import { level } from '../../../../../cbtx/game/define/level.ts';

export default level(
  board({
    jars: { left: [-204, 375], middle: [0, 375], deepRight: [204, -328] },
    rooms: { west: [-165, 10], low: [0, -290] },
    pipes: [
      ['left', [-165, 195], 'west'],
      ['middle', 'low'],
      [
        [-165, 195],
        [0, 195],
      ],
      ['deepRight', [204, -140], [-165, -140], 'west'],
    ],
    pins: {
      a: pull('left', [-165, 275]),
      b: pull('right', [204, -205]),
      c: pull('left', [-165, 145]),
    },
    planks: [[0, 195]],
    bridges: [[0, -140]],
  }),
  {
    jars: { left: 'fire', middle: 'ice', deepRight: 'poison' },
    rooms: { west: 'ogre, lit torch', low: 'girl' },
    guide: ['a', 'c'],
  },
);
