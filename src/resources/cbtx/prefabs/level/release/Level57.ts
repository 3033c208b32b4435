import { board, pull } from '../../../../../cbtx/game/define/board.ts';
import { level } from '../../../../../cbtx/game/define/level.ts';

export default level(
  board({
    jars: { left: [-204, 375], middle: [0, 375], deepRight: [204, -328] },
    rooms: { lowWest: [-204, -290], centre: [0, 40], east: [204, 40] },
    pipes: [
      ['centre', 'east'],
      ['middle', 'centre'],
      ['east', 'deepRight'],
      ['left', 'lowWest'],
      [[-204, 40], 'centre'],
    ],
    pins: {
      a: pull('left', [-204, 265]),
      b: pull('right', [0, 185], { length: 100 }),
      c: pull('down', [-146, 40], { length: 100 }),
      d: pull('left', [204, -190], { length: 100 }),
    },
  }),
  {
    jars: { left: 'fire', middle: 'fire', deepRight: 'poison' },
    rooms: { lowWest: 'yeti', centre: 'golem, pit', east: 'girl, pit' },
    guide: ['d', 'a', 'centre'],
  },
);
