import { board, pull } from '../../../../../cbtx/game/define/board.ts';
import { level } from '../../../../../cbtx/game/define/level.ts';

export default level(
  board({
    jars: { left: [-204, 375], deep: [0, -328], right: [204, 375] },
    rooms: { west: [-204, 40], centre: [0, 40], high: [0, 337], east: [204, 40] },
    pipes: [
      ['left', 'west'],
      ['deep', 'centre'],
      ['centre', 'high'],
      ['right', 'east'],
    ],
    pins: { a: pull('left', [-204, 225]), b: pull('right', [0, -165], { length: 100 }), c: pull('right', [204, 225]) },
  }),
  {
    jars: { left: 'half ice', deep: 'poison', right: 'half fire' },
    rooms: { west: 'bat, pit', centre: 'golem, lit pit', high: 'girl', east: 'ogre, lit pit' },
    guide: ['a', 'b', 'c'],
  },
);
