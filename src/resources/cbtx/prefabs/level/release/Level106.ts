import { board, pull } from '../../../../../cbtx/game/define/board.ts';
import { level } from '../../../../../cbtx/game/define/level.ts';

export default level(
  board({
    jars: { right: [204, 375] },
    rooms: { lowWest: [-204, -290], low: [0, -290], lowEast: [204, -290] },
    pipes: [
      ['right', 'lowEast'],
      [[-204, 60], 'lowWest'],
      [[0, 60], 'low'],
      [
        [-204, 60],
        [204, 60],
      ],
    ],
    pins: { a: pull('left', [204, 185], { length: 100 }), b: pull('left', [204, -60], { length: 304 }) },
  }),
  {
    jars: { right: 'half ice' },
    rooms: { lowWest: 'girl, torch', low: 'girl', lowEast: 'slime' },
    guide: ['b half', 'lowWest', 'a'],
  },
);
