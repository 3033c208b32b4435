import { board, pull } from '../../../../../cbtx/game/define/board.ts';
import { level } from '../../../../../cbtx/game/define/level.ts';

export default level(
  board({
    jars: { deepRight: [204, -130] },
    rooms: { west: [-204, 200], east: [204, 200], lowWest: [-130, -92] },
    pipes: [
      ['deepRight', 'east'],
      ['east', [0, 262], 'west'],
      [
        [-78, 130],
        [-78, 60],
        [78, 60],
      ],
      [[78, 164], [78, -100], 'lowWest'],
    ],
    pins: { a: pull('right', [204, 0]) },
    ice: [[-78, 130]],
    planks: [[78, 130]],
    stones: { ball: [78, 164] },
  }),
  {
    jars: { deepRight: 'poison' },
    rooms: { west: 'bat, torch', east: 'ogre, torch', lowWest: 'girl' },
    guide: ['a', 'east', 'west'],
  },
);
