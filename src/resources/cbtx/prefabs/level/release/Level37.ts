import { board, pull } from '../../../../../cbtx/game/define/board.ts';
import { level } from '../../../../../cbtx/game/define/level.ts';

export default level(
  board({
    jars: { left: [-204, 330], middle: [0, 330], deepRight: [204, -328] },
    rooms: { west: [-204, 0], east: [204, 0], low: [0, -248] },
    pipes: [
      ['left', 'west'],
      ['middle', 'low'],
      ['deepRight', 'east'],
      ['west', 'east'],
      [[204, -190], 'low'],
    ],
    pins: {
      a: pull('left', [-204, 210]),
      b: pull('right', [204, -228]),
      c: pull('right', [0, 210]),
    },
    corn: [
      [-58, 0],
      [58, 0],
      [0, -84],
    ],
  }),
  {
    jars: { left: 'ice', middle: 'fire', deepRight: 'poison' },
    rooms: { west: 'slime', east: 'ogre, lit torch', low: 'girl, pit' },
    guide: ['c', 'a', 'b'],
  },
);
