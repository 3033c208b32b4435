import { board, pull } from '../../../../../cbtx/game/define/board.ts';
import { level } from '../../../../../cbtx/game/define/level.ts';

export default level(
  board({
    jars: { left: [-204, 375], deep: [0, -328], deepRight: [204, -328] },
    rooms: { west: [-204, 40], lowWest: [-204, -290], centre: [0, 40], east: [204, 40], highEast: [204, 337] },
    pipes: [
      ['left', 'west'],
      ['west', 'lowWest'],
      ['deep', 'centre'],
      ['deepRight', 'east'],
      ['east', 'highEast'],
    ],
    pins: {
      a: pull('left', [-204, 225]),
      b: pull('left', [-204, -125]),
      c: pull('left', [0, -165], { length: 100 }),
      d: pull('right', [204, -165]),
    },
  }),
  {
    jars: { left: 'half fire', deep: 'poison', deepRight: 'poison' },
    rooms: { west: 'ogre', lowWest: 'girl', centre: 'slime, lit pit', east: 'yeti, lit pit', highEast: 'bat, pit' },
    guide: ['a', 'c', 'highEast', 'd'],
  },
);
