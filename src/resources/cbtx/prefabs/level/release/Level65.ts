import { board, pull } from '../../../../../cbtx/game/define/board.ts';
import { level } from '../../../../../cbtx/game/define/level.ts';

export default level(
  board({
    jars: { middle: [0, 375], deepRight: [204, -328] },
    rooms: { west: [-204, 40], lowWest: [-204, -290], centre: [0, 40], east: [204, 40] },
    pipes: [
      ['west', 'centre'],
      ['centre', 'east'],
      ['west', 'lowWest'],
      ['middle', 'centre'],
      ['east', 'deepRight'],
    ],
    pins: { a: pull('left', [0, 265], { length: 100 }), b: pull('right', [204, -190]) },
  }),
  {
    jars: { middle: 'ice', deepRight: 'poison' },
    rooms: { west: 'ogre, pit', lowWest: 'girl', centre: 'yeti, pit', east: 'girl, pit' },
    guide: ['b', 'west', 'centre'],
  },
);
