import { board, pull } from '../../../../../cbtx/game/define/board.ts';
import { level } from '../../../../../cbtx/game/define/level.ts';

export default level(
  board({
    jars: { right: [204, 375], left: [-102, 375, 384] },
    rooms: { lowWest: [-204, -290], centre: [0, 30], low: [0, -290], lowEast: [204, -290] },
    pipes: [
      ['left', [-204, 172]],
      [[-204, 172], 'lowWest'],
      ['left', [0, 172]],
      [[0, 172], 'centre'],
      ['centre', [0, -130], 'low'],
      ['right', [204, 43], 'lowEast'],
      [
        [-204, 172],
        [0, 172],
      ],
    ],
    pins: { a: pull('left', [-204, 245]), b: pull('left', [0, 245], { length: 100 }), c: pull('right', [204, 60]) },
  }),
  {
    jars: { right: 'fire', left: 'ice' },
    rooms: { lowWest: 'girl, pit', centre: 'bat, pit', low: 'ogre', lowEast: 'ogre, lit pit' },
    guide: ['c', 'lowWest', 'a'],
  },
);
