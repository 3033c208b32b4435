import { board, pull } from '../../../../../cbtx/game/define/board.ts';
import { level } from '../../../../../cbtx/game/define/level.ts';

export default level(
  board({
    jars: { left: [-204, 375] },
    rooms: { lowWest: [-204, -290], low: [0, -290], lowEast: [204, -290] },
    pipes: [
      ['left', 'lowWest'],
      [[0, 60], 'low'],
      [[204, 60], 'lowEast'],
      [
        [-204, 60],
        [204, 60],
      ],
    ],
    pins: {
      a: pull('down', [-102, 60], { length: 100 }),
      b: pull('down', [102, 60], { length: 100 }),
      c: pull('right', [-204, -60], { length: 304 }),
    },
  }),
  {
    jars: { left: 'half ice' },
    rooms: { lowWest: 'ogre, torch', low: 'girl, pit', lowEast: 'golem, torch' },
    guide: ['a', 'b', 'low', 'c'],
  },
);
