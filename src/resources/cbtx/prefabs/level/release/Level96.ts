import { board, pull } from '../../../../../cbtx/game/define/board.ts';
import { level } from '../../../../../cbtx/game/define/level.ts';

export default level(
  board({
    jars: { left: [0, 375, 588] },
    rooms: { lowWest: [-204, -290], centre: [0, 30], low: [0, -290], east: [204, 30], lowEast: [204, -290] },
    pipes: [
      ['left', [-204, 43], 'lowWest'],
      ['left', [0, 172]],
      [[0, 172], 'centre'],
      ['centre', [0, -130], 'low'],
      ['left', [204, 172]],
      [[204, 172], 'east'],
      ['east', [204, -130], 'lowEast'],
      [
        [0, 172],
        [204, 172],
      ],
    ],
    pins: {
      a: pull('left', [-204, 60]),
      b: pull('left', [204, 245], { length: 304 }),
      c: pull('left', [0, -130], { length: 100 }),
      d: pull('right', [204, -130]),
    },
  }),
  {
    jars: { left: 'ice' },
    rooms: { lowWest: 'golem, torch', centre: 'girl, pit', low: 'golem', east: 'girl, pit', lowEast: 'ogre' },
    guide: ['a', 'c', 'd', 'centre', 'east', 'b'],
  },
);
