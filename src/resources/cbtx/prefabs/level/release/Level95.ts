import { board, pull } from '../../../../../cbtx/game/define/board.ts';
import { level } from '../../../../../cbtx/game/define/level.ts';

export default level(
  board({
    jars: { middle: [0, 375], right: [204, 375] },
    rooms: { lowWest: [-204, -290], centre: [0, 40], lowEast: [204, -290], low: [0, -290] },
    pipes: [
      ['middle', 'centre'],
      ['right', 'lowEast'],
      ['centre', [204, 40]],
      [[-204, 40], 'centre'],
      [[0, -125], 'low'],
      [[-204, 40], 'lowWest'],
      [
        [0, -125],
        [-204, -125],
      ],
    ],
    pins: {
      a: pull('right', [0, 265], { length: 100 }),
      b: pull('right', [204, 135]),
      c: pull('left', [-204, -40]),
      d: pull('right', [204, -40]),
    },
  }),
  {
    jars: { middle: 'ice', right: 'ice' },
    rooms: { lowWest: 'ogre', centre: 'girl, pit', lowEast: 'yeti, pit', low: 'girl, pit' },
    guide: ['c', 'd', 'centre', 'low', 'a'],
  },
);
