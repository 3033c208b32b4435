import { board, pull } from '../../../../../cbtx/game/define/board.ts';
import { level } from '../../../../../cbtx/game/define/level.ts';

export default level(
  board({
    jars: { left: [-204, 375], deep: [0, -328], deepRight: [204, -328] },
    rooms: { west: [-204, 40], centre: [0, 40], east: [204, 40], highEast: [204, 337] },
    pipes: [
      ['left', 'west'],
      ['deep', 'centre'],
      ['deepRight', 'east'],
      ['east', 'highEast'],
    ],
    pins: { a: pull('left', [-204, 225]), b: pull('right', [0, -165], { length: 100 }), c: pull('right', [204, -165]) },
  }),
  {
    jars: { left: 'half ice', deep: 'poison', deepRight: 'poison' },
    rooms: { west: 'yeti, torch', centre: 'bat, torch', east: 'golem, torch', highEast: 'girl, pit' },
    guide: ['a', 'centre', 'b', 'east', 'c'],
  },
);
