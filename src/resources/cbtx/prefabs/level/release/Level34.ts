import { board, pull } from '../../../../../cbtx/game/define/board.ts';
import { level } from '../../../../../cbtx/game/define/level.ts';

export default level(
  board({
    jars: { left: [-204, 375], middle: [0, 375], deepRight: [204, -328] },
    rooms: { lowWest: [-204, -290], centre: [0, 40], low: [0, -290], east: [204, 40] },
    pipes: [
      ['left', 'lowWest'],
      ['middle', 'centre'],
      ['centre', 'low'],
      ['deepRight', 'east'],
    ],
    pins: { a: pull('left', [-204, 225]), b: pull('right', [0, 225], { length: 100 }), c: pull('right', [204, -165]) },
  }),
  {
    jars: { left: 'half fire', middle: 'half ice', deepRight: 'poison' },
    rooms: { lowWest: 'bat', centre: 'girl, lit pit', low: 'golem, pit', east: 'ogre, pit' },
    guide: ['a', 'b', 'east', 'c'],
  },
);
