import { board, pull } from '../../../../../cbtx/game/define/board.ts';
import { level } from '../../../../../cbtx/game/define/level.ts';

export default level(
  board({
    jars: { left: [-150, 375], deepRight: [150, -270] },
    rooms: { west: [-150, -110], east: [150, -10] },
    pipes: [
      ['left', 'west'],
      [[-150, 150], [150, 150], 'east'],
      ['east', 'deepRight'],
    ],
    pins: { a: pull('left', [-150, 265]), b: pull('right', [150, -155]) },
    dynamite: [[-150, 60]],
    glass: [[-50, 150]],
  }),
  {
    jars: { left: 'fire', deepRight: 'poison' },
    rooms: { west: 'ogre', east: 'girl, pit' },
    guide: ['b', 'a'],
  },
);
