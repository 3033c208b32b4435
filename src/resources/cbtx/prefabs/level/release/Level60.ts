import { board, pull } from '../../../../../cbtx/game/define/board.ts';
import { level } from '../../../../../cbtx/game/define/level.ts';

export default level(
  board({
    jars: { middle: [0, 375], deep: [0, -328] },
    rooms: { west: [-204, -20], centre: [0, -20], east: [204, -20] },
    pipes: [
      ['middle', 'centre'],
      ['deep', 'centre'],
      ['west', 'centre'],
      ['centre', 'east'],
    ],
    pins: { a: pull('right', [0, 166]), b: pull('left', [0, -190]) },
    stones: { ball: [0, 200] },
  }),
  {
    jars: { middle: 'ice', deep: 'poison' },
    rooms: { west: 'girl, pit', centre: 'ogre, torch', east: 'girl' },
    guide: ['b', 'centre'],
  },
);
