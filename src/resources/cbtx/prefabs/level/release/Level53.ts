import { board, pull } from '../../../../../cbtx/game/define/board.ts';
import { level } from '../../../../../cbtx/game/define/level.ts';

export default level(
  board({
    jars: { left: [-204, 375], right: [204, 375] },
    rooms: { lowWest: [-204, -290], centre: [-70, -50], east: [204, -50] },
    pipes: [
      ['left', 'lowWest'],
      ['right', [204, 190], [60, 190], [60, -50], 'centre'],
      [
        [-204, 190],
        [60, 190],
      ],
      [[60, -50], 'east'],
      ['centre', [-70, -290], 'lowWest'],
    ],
    pins: { a: pull('left', [-204, 265]), b: pull('right', [204, 265]) },
    ice: [[-70, 190]],
    corn: [[60, 100]],
  }),
  {
    jars: { left: 'fire', right: 'ice' },
    rooms: { lowWest: 'ogre, lit torch', centre: 'slime', east: 'girl, pit' },
    guide: ['east', 'a'],
  },
);
