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
    ],
    pins: {
      a: pull('left', [-204, 265]),
      b: pull('right', [0, 185], { length: 100 }),
      c: pull('left', [0, -190], { length: 100 }),
    },
  }),
  {
    jars: { left: 'ice', middle: 'fire', deep: 'poison' },
    rooms: { lowWest: 'yeti', centre: 'girl, pit', east: 'golem, pit' },
    guide: ['c', 'a', 'east'],
  },
);
