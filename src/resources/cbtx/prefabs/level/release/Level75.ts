import { board, pull } from '../../../../../cbtx/game/define/board.ts';
import { level } from '../../../../../cbtx/game/define/level.ts';

export default level(
  board({
    jars: { left: [-180, 340], deep: [40, -328] },
    rooms: { lowWest: [-180, -270], centre: [0, 40], east: [204, 40] },
    pipes: [
      ['left', [-130, 0], 'lowWest'],
      [[0, 290], 'centre'],
      ['deep', [40, -150], 'centre'],
      ['centre', 'east'],
    ],
    pins: { a: pull('right', [0, 256]), b: pull('right', [40, -200]), c: pull('left', [-130, 226]) },
    glass: [[-130, 40]],
    stones: { ball: [0, 290] },
  }),
  {
    jars: { left: 'ice', deep: 'poison' },
    rooms: { lowWest: 'yeti', centre: 'ogre, torch', east: 'girl, pit' },
    guide: ['b', 'centre', 'c'],
  },
);
