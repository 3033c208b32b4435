import { board, pull } from '../../../../../cbtx/game/define/board.ts';
import { level } from '../../../../../cbtx/game/define/level.ts';

export default level(
  board({
    jars: { right: [180, 375], deep: [0, -328] },
    rooms: { west: [-204, -90], centre: [0, 70], east: [204, -90] },
    pipes: [
      [[0, 350], 'centre'],
      ['right', [180, 262], [0, 262]],
      ['centre', [204, 70], 'east'],
      ['deep', [0, -120], 'west'],
      [[0, -120], 'east'],
    ],
    pins: { a: pull('left', [0, 316]), b: pull('right', [0, -230]) },
    glass: [[0, 212]],
    balloons: [[140, 70]],
    stones: { ball: [0, 350] },
  }),
  {
    jars: { right: 'ice', deep: 'poison' },
    rooms: { west: 'girl, pit', centre: 'ogre', east: 'bat, lit torch' },
    guide: ['b', 'a'],
  },
);
