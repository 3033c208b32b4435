import { board, pull } from '../../../../../cbtx/game/define/board.ts';
import { level } from '../../../../../cbtx/game/define/level.ts';

export default level(
  board({
    jars: { left: [-204, 375], middle: [0, 375], deepRight: [204, -328] },
    rooms: { west: [-204, 40], low: [0, -290], east: [204, 40] },
    pipes: [
      ['left', 'west'],
      ['east', 'deepRight'],
      ['west', 'east'],
      ['west', [-204, -125]],
      ['middle', [0, 40]],
      [[0, -125], 'low'],
      [
        [-204, -125],
        [0, -125],
      ],
    ],
    pins: { a: pull('right', [-204, 265], { length: 304 }), b: pull('left', [204, -190], { length: 100 }) },
  }),
  {
    jars: { left: 'fire', middle: 'ice', deepRight: 'poison' },
    rooms: { west: 'yeti', low: 'bat', east: 'girl, torch' },
    guide: ['east', 'a'],
  },
);
