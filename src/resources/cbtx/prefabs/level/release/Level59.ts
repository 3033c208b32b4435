import { board, pull } from '../../../../../cbtx/game/define/board.ts';
import { level } from '../../../../../cbtx/game/define/level.ts';

export default level(
  board({
    jars: { left: [-204, 375], deep: [0, -328] },
    rooms: { lowWest: [-204, -290], centre: [0, 40], east: [204, 40] },
    pipes: [
      ['centre', 'east'],
      ['centre', 'deep'],
      ['left', 'lowWest'],
      [[-204, 40], 'centre'],
    ],
    pins: {
      a: pull('left', [-204, 265]),
      b: pull('down', [-146, 40], { length: 100 }),
      c: pull('left', [0, -190], { length: 100 }),
    },
  }),
  {
    jars: { left: 'ice', deep: 'poison' },
    rooms: { lowWest: 'girl, lit pit', centre: 'girl, lit pit', east: 'golem, pit' },
    guide: ['a', 'b'],
  },
);
