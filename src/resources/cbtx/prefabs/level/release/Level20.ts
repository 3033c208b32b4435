import { board, pull } from '../../../../../cbtx/game/define/board.ts';
import { level } from '../../../../../cbtx/game/define/level.ts';

export default level(
  board({
    jars: { left: [-204, 375], middle: [0, 375] },
    rooms: { lowWest: [-204, -290], low: [0, -290], lowEast: [204, -290] },
    pipes: [
      ['left', 'lowWest'],
      ['middle', 'low'],
      [[204, -60], 'lowEast'],
      [
        [-204, 190],
        [0, 190],
      ],
      [
        [0, -60],
        [204, -60],
      ],
    ],
    pins: {
      a: pull('left', [-204, 250]),
      b: pull('left', [0, 250], { length: 100 }),
      c: pull('right', [0, 65], { length: 100 }),
    },
  }),
  {
    jars: { left: 'half ice', middle: 'half ice' },
    rooms: { lowWest: 'girl, pit', low: 'bat, pit', lowEast: 'girl, pit' },
    guide: ['c', 'lowWest', 'lowEast', 'a'],
  },
);
