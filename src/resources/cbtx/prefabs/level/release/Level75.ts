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
    pins: {
      a: pull('right', [-204, 245], { length: 304 }),
      b: pull('left', [-204, -15]),
      c: pull('left', [0, -130], { length: 100 }),
      d: pull('right', [204, 60]),
    },
  }),
  {
    jars: { right: 'fire', left: 'ice' },
    rooms: { lowWest: 'girl, lit pit', centre: 'girl, pit', low: 'ogre, torch', lowEast: 'bat, lit torch' },
    guide: ['c', 'd', 'centre', 'a'],
  },
);
