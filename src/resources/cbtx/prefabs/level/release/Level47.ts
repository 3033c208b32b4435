import { board, pull } from '../../../../../cbtx/game/define/board.ts';
import { level } from '../../../../../cbtx/game/define/level.ts';

export default level(
  board({
    jars: { left: [-204, 375], right: [204, 300] },
    rooms: { lowWest: [-204, -180], centre: [0, -30], east: [204, -30] },
    pipes: [
      ['left', 'lowWest'],
      [[-204, 170], [0, 170], 'centre'],
      ['right', 'east'],
      ['east', 'centre'],
    ],
    pins: { a: pull('left', [-204, 265]), b: pull('right', [204, 165]) },
  }),
  {
    jars: { left: 'ice', right: 'ice' },
    rooms: { lowWest: 'yeti', centre: 'ogre, umbrella', east: 'girl, pit' },
    guide: ['east', 'b', 'a'],
  },
);
