import { board, pull } from '../../../../../cbtx/game/define/board.ts';
import { level } from '../../../../../cbtx/game/define/level.ts';

export default level(
  board({
    jars: { left: [-204, 375], middle: [0, 375] },
    rooms: { lowEast: [204, -290], lowWest: [-204, -290], low: [0, -290] },
    pipes: [
      ['middle', 'low'],
      ['left', [-204, 60]],
      [[204, -80], 'lowEast'],
      [[-204, 200], 'lowWest'],
      [
        [0, 60],
        [0, -80],
      ],
      [
        [-204, 60],
        [0, 60],
      ],
      [
        [0, -80],
        [204, -80],
      ],
    ],
    pins: {
      a: pull('left', [-204, 255]),
      b: pull('right', [-204, 130], { length: 304 }),
      c: pull('left', [-204, 10]),
      d: pull('right', [0, 10], { length: 100 }),
    },
  }),
  {
    jars: { left: 'half ice', middle: 'half ice' },
    rooms: { lowEast: 'golem, torch', lowWest: 'girl, pit', low: 'girl, pit' },
    guide: ['b', 'low', 'd'],
  },
);
