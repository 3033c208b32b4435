import { board, pull } from '../../../../../cbtx/game/define/board.ts';
import { level } from '../../../../../cbtx/game/define/level.ts';

export default level(
  board({
    jars: { left: [-150, 375], deepRight: [150, -328] },
    rooms: { west: [-150, 130], lowWest: [-150, -240], east: [150, -50] },
    pipes: [
      ['left', 'west'],
      ['west', 'lowWest'],
      ['deepRight', 'east'],
      ['west', [150, 130], 'east'],
    ],
    pins: { a: pull('left', [-150, 265]), b: pull('right', [150, -205]) },
    planks: [[150, 88]],
  }),
  {
    jars: { left: 'ice', deepRight: 'poison' },
    rooms: { west: 'yeti', lowWest: 'girl, pit', east: 'bat, lit torch' },
    guide: ['lowWest', 'a', 'b'],
  },
);
