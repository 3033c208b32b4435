import { board, pull } from '../../../../../cbtx/game/define/board.ts';
import { level } from '../../../../../cbtx/game/define/level.ts';

export default level(
  board({
    jars: { middle: [0, 375], deepRight: [204, -328] },
    rooms: { west: [-204, 40], lowWest: [-204, -290], centre: [0, 40] },
    pipes: [
      ['west', 'centre'],
      ['west', 'lowWest'],
      ['middle', 'centre'],
      ['centre', [204, 40]],
      [[204, 40], 'deepRight'],
    ],
    pins: { a: pull('right', [0, 185], { length: 100 }), b: pull('right', [204, -190]) },
  }),
  {
    jars: { middle: 'ice', deepRight: 'poison' },
    rooms: { west: 'girl, pit', lowWest: 'girl', centre: 'ogre, pit' },
    guide: ['b', 'centre'],
  },
);
