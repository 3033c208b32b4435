import { board, pull } from '../../../../../cbtx/game/define/board.ts';
import { level } from '../../../../../cbtx/game/define/level.ts';

export default level(
  board({
    jars: { middle: [0, 375], deep: [0, -328] },
    rooms: { west: [-204, -100], centre: [0, 110], east: [204, -100] },
    pipes: [
      ['middle', 'centre'],
      ['centre', [-204, 110], 'west'],
      ['centre', [204, 110], 'east'],
      ['deep', [0, -150]],
      ['west', [0, -150]],
      ['east', [0, -150]],
    ],
    pins: {
      a: pull('right', [0, 262], { length: 100 }),
      b: pull('up', [-57, -150], { length: 100 }),
      c: pull('up', [57, -150], { length: 100 }),
    },
    sponges: [[-204, 60]],
    balloons: [[204, 60]],
  }),
  {
    jars: { middle: 'ice', deep: 'poison' },
    rooms: { west: 'ogre, lit torch', centre: 'girl, lit torch', east: 'bat, lit torch' },
    guide: ['c', 'a', 'b'],
  },
);
