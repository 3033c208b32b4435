import { board, pull } from '../../../../../cbtx/game/define/board.ts';
import { level } from '../../../../../cbtx/game/define/level.ts';

export default level(
  board({
    jars: { middle: [0, 375], deep: [0, -328] },
    rooms: { west: [-204, -110], centre: [0, 130], east: [204, -110] },
    pipes: [
      ['middle', 'centre'],
      ['centre', 'deep'],
      ['west', 'east'],
    ],
    pins: { a: pull('right', [0, 272]), b: pull('right', [0, -205], { length: 100 }) },
    planks: [[-66, -110]],
  }),
  {
    jars: { middle: 'fire', deep: 'poison' },
    rooms: { west: 'girl, lit pit', centre: 'ogre, torch', east: 'girl, pit' },
    guide: ['b', 'centre'],
  },
);
