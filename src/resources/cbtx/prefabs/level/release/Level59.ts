import { board, pull } from '../../../../../cbtx/game/define/board.ts';
import { level } from '../../../../../cbtx/game/define/level.ts';

export default level(
  board({
    jars: { middle: [0, 375], right: [204, 375] },
    rooms: { lowWest: [-204, -290], low: [0, -290], lowEast: [204, -290] },
    pipes: [
      ['middle', 'low'],
      ['right', 'lowEast'],
      [[-204, 60], 'lowWest'],
      [
        [-204, 60],
        [204, 60],
      ],
    ],
    pins: {
      a: pull('left', [0, 185], { length: 100 }),
      b: pull('right', [204, 185]),
      c: pull('down', [-102, 60], { length: 100 }),
      d: pull('down', [102, 60], { length: 100 }),
      e: pull('right', [204, -60]),
    },
  }),
  {
    jars: { middle: 'half ice', right: 'fire' },
    rooms: { lowWest: 'golem, lit pit', low: 'slime', lowEast: 'girl' },
    guide: ['c', 'b', 'd'],
  },
);
