import { board, pull } from '../../../../../cbtx/game/define/board.ts';
import { level } from '../../../../../cbtx/game/define/level.ts';

export default level(
  board({
    jars: { middle: [-80, 375], right: [146, 375], deepLeft: [-204, -328] },
    rooms: { west: [-204, -50, 160], east: [146, -190] },
    pipes: [
      ['middle', [-88, 40], [86, 40]],
      ['right', [86, 40], 'east'],
      ['deepLeft', 'west'],
      [[10, -60], [10, -125], 'west'],
    ],
    pins: { a: pull('left', [-204, -215]), b: pull('right', [86, 250]) },
    glass: [[-88, 85]],
    sponges: [[86, -25]],
    ice: [[10, -100]],
  }),
  {
    jars: { middle: 'fire', right: 'ice', deepLeft: 'poison' },
    rooms: { west: 'ogre, lit torch', east: 'girl, pit' },
    guide: ['b', 'a'],
  },
);
