import { board, pull } from '../../../../../cbtx/game/define/board.ts';
import { level } from '../../../../../cbtx/game/define/level.ts';

export default level(
  board({
    jars: { right: [204, 375], deep: [0, -328] },
    rooms: { west: [-204, -90], centre: [0, -90], east: [204, 115] },
    pipes: [
      ['right', 'east'],
      ['east', [204, -90], 'centre'],
      ['centre', 'west'],
      ['centre', 'deep'],
    ],
    pins: { a: pull('right', [204, 264]), b: pull('right', [0, -228]) },
    balloons: [[204, -40]],
  }),
  {
    jars: { right: 'fire', deep: 'poison' },
    rooms: { west: 'ogre, lit torch', centre: 'girl as golem, torch', east: 'bat as girl, lit pit' },
    guide: ['b', 'a'],
  },
);
