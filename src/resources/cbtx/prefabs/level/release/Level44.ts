import { board, pull } from '../../../../../cbtx/game/define/board.ts';
import { level } from '../../../../../cbtx/game/define/level.ts';

export default level(
  board({
    jars: { left: [-204, 375], deep: [0, -328], deepRight: [204, -328] },
    rooms: { west: [-204, 40], lowWest: [-204, -290], centre: [0, 40], high: [0, 337], highEast: [204, 337] },
    pipes: [
      ['left', 'west'],
      ['west', 'lowWest'],
      ['deep', 'centre'],
      ['centre', 'high'],
      ['deepRight', 'highEast'],
    ],
    pins: { a: pull('left', [-204, 225]), b: pull('right', [0, -165], { length: 100 }), c: pull('right', [204, 40]) },
  }),
  {
    jars: { left: 'ice', deep: 'poison', deepRight: 'poison' },
    rooms: {
      west: 'girl, pit',
      lowWest: 'bat, pit',
      centre: 'golem, lit pit',
      high: 'girl, pit',
      highEast: 'ogre, pit',
    },
    guide: ['b', 'west', 'a', 'highEast', 'c'],
  },
);
