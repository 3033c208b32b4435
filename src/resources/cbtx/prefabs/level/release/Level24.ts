import { board, pull } from '../../../../../cbtx/game/define/board.ts';
import { level } from '../../../../../cbtx/game/define/level.ts';

export default level(
  board({
    jars: { middle: [0, 375], deep: [0, -328] },
    rooms: { west: [-204, 40], centre: [0, 40], east: [204, 40] },
    pipes: [
      ['west', 'centre'],
      ['centre', 'east'],
      ['middle', 'centre'],
      ['centre', 'deep'],
    ],
    pins: { a: pull('right', [0, 265], { length: 100 }), b: pull('right', [0, -190], { length: 100 }) },
  }),
  {
    jars: { middle: 'fire', deep: 'poison' },
    rooms: { west: 'girl, torch', centre: 'golem, torch', east: 'ogre, torch' },
    guide: ['b', 'centre', 'east'],
  },
);
