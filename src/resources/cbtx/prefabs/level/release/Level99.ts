import { board, pull, push } from '../../../../../cbtx/game/define/board.ts';
import { level } from '../../../../../cbtx/game/define/level.ts';

export default level(
  board({
    jars: { left: [-204, 375], middle: [0, 375] },
    rooms: { lowWest: [-204, -290], lowEast: [204, -290] },
    pipes: [
      ['left', 'lowWest'],
      ['middle', [0, 190]],
      [[204, -60], 'lowEast'],
      [
        [-204, 190],
        [0, 190],
      ],
      [
        [-204, -60],
        [204, -60],
      ],
    ],
    pins: {
      a: pull('right', [-204, 250], { length: 304 }),
      b: pull('right', [-204, 65], { length: 304 }),
      c: push('down', [102, -60], { length: 170 }),
    },
  }),
  {
    jars: { left: 'ice', middle: 'fire' },
    rooms: { lowWest: 'golem, pit', lowEast: 'girl, lit pit' },
    guide: ['c', 'a', 'b'],
  },
);
