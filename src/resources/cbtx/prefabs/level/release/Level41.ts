import { board, pull } from '../../../../../cbtx/game/define/board.ts';
import { level } from '../../../../../cbtx/game/define/level.ts';

export default level(
  board({
    jars: { left: [-204, 375], middle: [-22, 112] },
    rooms: { lowWest: [-204, -290], east: [204, 45] },
    pipes: [
      ['left', 'lowWest'],
      [[-204, 230], [160, 230], 'east'],
      ['east', [-204, -40]],
      ['middle', [-22, -40]],
    ],
    pins: {
      a: pull('left', [-204, 270]),
      b: pull('right', [-22, 14], { length: 100 }),
      c: pull('up', [100, 230], { length: 100 }),
    },
    ice: [[-204, 130]],
    sponges: [[-204, -130]],
  }),
  {
    jars: { left: 'fire', middle: 'ice' },
    rooms: { lowWest: 'girl', east: 'ogre, lit torch' },
    guide: ['c', 'a'],
  },
);
