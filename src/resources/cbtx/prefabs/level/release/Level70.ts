import { board, pull } from '../../../../../cbtx/game/define/board.ts';
import { level } from '../../../../../cbtx/game/define/level.ts';

export default level(
  board({
    jars: { right: [204, 375], deepLeft: [-204, -328] },
    rooms: { west: [-204, -90], centre: [0, -90], east: [204, 115] },
    pipes: [
      ['right', 'east'],
      ['east', [204, -90], 'centre'],
      ['centre', 'west'],
      ['west', 'deepLeft'],
    ],
    pins: { a: pull('left', [-204, -228]), b: pull('right', [204, 264]) },
    glass: [[130, -90]],
  }),
  {
    jars: { right: 'ice', deepLeft: 'poison' },
    rooms: { west: 'girl, pit', centre: 'ogre, lit torch', east: 'girl, lit pit' },
    guide: ['b', 'a'],
  },
);
