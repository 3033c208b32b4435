import { board, pull } from '../../../../../cbtx/game/define/board.ts';
import { level } from '../../../../../cbtx/game/define/level.ts';

export default level(
  board({
    jars: { left: [-204, 375], right: [204, 375] },
    rooms: { lowWest: [-204, -250], centre: [-30, -10] },
    pipes: [
      ['left', 'lowWest'],
      [
        [-204, 180],
        [130, 180],
        [130, -50],
      ],
      ['right', [204, -50], 'centre'],
    ],
    pins: { a: pull('left', [-204, 265]), b: pull('right', [204, 265]) },
    ice: [[-30, 180]],
    corn: [[94, -50]],
  }),
  {
    jars: { left: 'fire', right: 'fire' },
    rooms: { lowWest: 'slime', centre: 'girl' },
    guide: ['b', 'a'],
  },
);
