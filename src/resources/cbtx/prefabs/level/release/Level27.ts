import { board, pull } from '../../../../../cbtx/game/define/board.ts';
import { level } from '../../../../../cbtx/game/define/level.ts';

export default level(
  board({
    jars: { left: [-204, 375], deepRight: [204, -328] },
    rooms: { east: [165, 90], low: [0, -290] },
    pipes: [
      ['left', [-204, 60], 'east'],
      [[0, 194], 'low'],
      ['deepRight', [180, -190], 'east'],
    ],
    pins: {
      a: pull('left', [-204, 265]),
      b: pull('right', [180, -190]),
      c: pull('down', [-110, 60], { length: 100 }),
    },
    planks: [[0, 160]],
    bridges: [[0, 60]],
    stones: { ball: [0, 194] },
  }),
  {
    jars: { left: 'fire', deepRight: 'poison' },
    rooms: { east: 'ogre, lit torch', low: 'girl' },
    guide: ['a', 'c'],
  },
);
