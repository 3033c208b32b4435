import { board, pull } from '../../../../../cbtx/game/define/board.ts';
import { level } from '../../../../../cbtx/game/define/level.ts';

export default level(
  board({
    jars: { middle: [0, 375], deepRight: [204, -328] },
    rooms: { west: [-204, 40], centre: [0, 40], low: [0, -290] },
    pipes: [
      ['west', 'centre'],
      ['middle', 'centre'],
      ['centre', 'low'],
      ['centre', [204, 40]],
      [[204, 40], 'deepRight'],
    ],
    pins: { a: pull('left', [0, 265], { length: 100 }), b: pull('right', [204, -40]), c: pull('right', [204, -190]) },
  }),
  {
    jars: { middle: 'ice', deepRight: 'poison' },
    rooms: { west: 'ogre, pit', centre: 'girl, pit', low: 'girl' },
    guide: ['c', 'b', 'west'],
  },
);
