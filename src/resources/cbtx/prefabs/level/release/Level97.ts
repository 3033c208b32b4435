import { board, pull } from '../../../../../cbtx/game/define/board.ts';
import { level } from '../../../../../cbtx/game/define/level.ts';

export default level(
  board({
    jars: { left: [-204, 375], deepRight: [204, -328] },
    rooms: { west: [-204, 40], centre: [0, 40], low: [0, -290], east: [204, 40] },
    pipes: [
      ['west', 'centre'],
      ['centre', 'east'],
      ['left', 'west'],
      ['centre', 'low'],
      ['east', 'deepRight'],
    ],
    pins: { a: pull('left', [-204, 185]), b: pull('left', [204, -190], { length: 100 }) },
  }),
  {
    jars: { left: 'ice', deepRight: 'poison' },
    rooms: { west: 'girl, pit', centre: 'girl, pit', low: 'yeti', east: 'golem, pit' },
    guide: ['west', 'centre', 'a'],
  },
);
