import { board, pull } from '../../../../../cbtx/game/define/board.ts';
import { level } from '../../../../../cbtx/game/define/level.ts';

export default level(
  board({
    jars: { left: [-204, 375], middle: [0, 375], deepRight: [204, -328] },
    rooms: { lowWest: [-204, -290], centre: [0, 40], east: [204, 40] },
    pipes: [
      ['left', 'lowWest'],
      ['middle', 'centre'],
      ['deepRight', 'east'],
    ],
    pins: { a: pull('right', [-204, 265], { length: 304 }), b: pull('right', [204, -165]) },
  }),
  {
    jars: { left: 'fire', middle: 'ice', deepRight: 'poison' },
    rooms: { lowWest: 'slime, lit torch', centre: 'girl, pit', east: 'yeti, torch' },
    guide: ['centre', 'a', 'east', 'b'],
  },
);
