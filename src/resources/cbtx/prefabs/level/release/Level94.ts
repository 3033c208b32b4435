import { board, pull } from '../../../../../cbtx/game/define/board.ts';
import { level } from '../../../../../cbtx/game/define/level.ts';

export default level(
  board({
    jars: { right: [204, 375], left: [-102, 375, 384] },
    rooms: { lowWest: [-204, -290], centre: [0, 30], low: [0, -290], lowEast: [204, -290] },
    pipes: [
      ['left', [-204, 43], 'lowWest'],
      ['left', [0, 172]],
      [[0, 172], 'centre'],
      [[0, -118], 'low'],
      ['right', [204, 172]],
      [
        [204, 172],
        [204, -118],
      ],
      [[204, -118], 'lowEast'],
      [
        [0, 172],
        [204, 172],
      ],
      [
        [0, -118],
        [204, -118],
      ],
    ],
    pins: { a: pull('left', [-204, 60]), b: pull('left', [204, 245], { length: 304 }), c: pull('right', [204, -160]) },
  }),
  {
    jars: { right: 'ice', left: 'fire' },
    rooms: { lowWest: 'girl', centre: 'ogre, lit pit', low: 'girl, pit', lowEast: 'ogre, pit' },
    guide: ['c', 'low', 'b'],
  },
);
