import { board, pull } from '../../../../../cbtx/game/define/board.ts';
import { level } from '../../../../../cbtx/game/define/level.ts';

export default level(
  board({
    jars: { left: [-160, 375], right: [160, 375] },
    rooms: { west: [-160, -130], east: [160, -130] },
    pipes: [
      ['left', 'west'],
      ['right', 'east'],
      [
        [-160, 150],
        [160, 150],
      ],
    ],
    pins: { a: pull('left', [-160, 265]), b: pull('right', [160, 265]) },
    dynamite: [[-160, 50]],
    glass: [[-60, 150]],
  }),
  {
    jars: { left: 'fire', right: 'ice' },
    rooms: { west: 'ogre', east: 'girl, pit' },
    guide: ['east', 'b', 'a'],
  },
);
