import { board, pull } from '../../../../../cbtx/game/define/board.ts';
import { level } from '../../../../../cbtx/game/define/level.ts';

export default level(
  board({
    jars: { left: [-204, 375], middle: [0, 375], deepRight: [204, -328] },
    rooms: { west: [-204, 40], lowWest: [-204, -290], centre: [0, 40], highEast: [204, 337] },
    pipes: [
      ['left', 'west'],
      ['west', 'lowWest'],
      ['middle', 'centre'],
      ['deepRight', 'highEast'],
      ['west', 'centre'],
    ],
    pins: { a: pull('left', [-204, 225]), b: pull('right', [0, 225], { length: 100 }), c: pull('right', [204, 40]) },
  }),
  {
    jars: { left: 'ice', middle: 'fire', deepRight: 'poison' },
    rooms: { west: 'girl, lit pit', lowWest: 'bat, torch', centre: 'golem, torch', highEast: 'ogre, torch' },
    guide: ['a', 'highEast', 'c'],
  },
);
