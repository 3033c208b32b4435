import { board, pull } from '../../../../../cbtx/game/define/board.ts';
import { level } from '../../../../../cbtx/game/define/level.ts';

export default level(
  board({
    jars: { deepLeft: [-204, -328], middle: [0, 375], deepRight: [204, -328] },
    rooms: { highWest: [-204, 337], centre: [0, 40], low: [0, -290], east: [204, 40], highEast: [204, 337] },
    pipes: [
      ['deepLeft', 'highWest'],
      ['middle', 'centre'],
      ['centre', 'low'],
      ['deepRight', 'east'],
      ['east', 'highEast'],
    ],
    pins: {
      a: pull('left', [-204, 40]),
      b: pull('left', [0, 225], { length: 100 }),
      c: pull('left', [0, -125], { length: 100 }),
      d: pull('right', [204, -165]),
    },
  }),
  {
    jars: { deepLeft: 'poison', middle: 'half fire', deepRight: 'poison' },
    rooms: {
      highWest: 'yeti, torch',
      centre: 'golem, lit torch',
      low: 'girl, pit',
      east: 'girl',
      highEast: 'ogre, torch',
    },
    guide: ['b', 'highWest', 'a', 'highEast', 'd'],
  },
);
