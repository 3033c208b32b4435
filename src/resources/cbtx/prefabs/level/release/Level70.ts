import { board, pull } from '../../../../../cbtx/game/define/board.ts';
import { level } from '../../../../../cbtx/game/define/level.ts';

export default level(
  board({
    jars: { middle: [0, 375], right: [204, 375] },
    rooms: { lowWest: [-204, -290], centre: [0, 30], low: [0, -290], lowEast: [204, -290] },
    pipes: [
      [
        [-204, 172],
        [-204, -118],
      ],
      [[-204, -118], 'lowWest'],
      ['middle', [0, 172]],
      [[0, 172], 'centre'],
      ['centre', [0, -118]],
      [[0, -118], 'low'],
      ['right', 'lowEast'],
      [
        [-204, 172],
        [0, 172],
      ],
      [
        [-204, -118],
        [0, -118],
      ],
    ],
    pins: { a: pull('left', [-204, -160]), b: pull('right', [0, 245], { length: 100 }), c: pull('right', [204, 60]) },
  }),
  {
    jars: { middle: 'ice', right: 'fire' },
    rooms: { lowWest: 'golem, torch', centre: 'ogre', low: 'girl, pit', lowEast: 'slime, lit torch' },
    guide: ['a', 'c', 'low', 'b'],
  },
);
