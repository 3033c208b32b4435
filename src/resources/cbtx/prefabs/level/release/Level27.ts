import { board, pull } from '../../../../../cbtx/game/define/board.ts';
import { level } from '../../../../../cbtx/game/define/level.ts';

export default level(
  board({
    jars: { left: [-204, 375], middle: [0, 375], deep: [0, -328] },
    rooms: { lowWest: [-204, -290], centre: [0, 40], east: [204, 40] },
    pipes: [
      ['centre', 'east'],
      ['middle', 'centre'],
      ['centre', 'deep'],
      ['left', 'lowWest'],
      [[-204, 40], 'centre'],
    ],
    pins: {
      a: pull('right', [0, 185], { length: 100 }),
      b: pull('down', [-146, 40], { length: 100 }),
      c: pull('left', [-204, -40]),
      d: pull('left', [0, -190], { length: 100 }),
    },
  }),
  {
    jars: { left: 'ice', middle: 'ice', deep: 'poison' },
    rooms: { lowWest: 'ogre', centre: 'girl, pit', east: 'golem' },
    guide: ['c', 'centre', 'a'],
  },
);
