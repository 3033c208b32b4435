import { board, pull } from '../../../../../cbtx/game/define/board.ts';
import { level } from '../../../../../cbtx/game/define/level.ts';

export default level(
  board({
    jars: { left: [-204, 375], middle: [0, 375], right: [204, 375] },
    rooms: { lowWest: [-204, -290], low: [0, -290], lowEast: [204, -290] },
    pipes: [
      ['left', 'lowWest'],
      ['middle', 'low'],
      ['right', 'lowEast'],
      [
        [-204, 60],
        [204, 60],
      ],
    ],
    pins: {
      a: pull('left', [-204, 185]),
      b: pull('left', [0, 185], { length: 100 }),
      c: pull('down', [-102, 60], { length: 100 }),
      d: pull('down', [102, 60], { length: 100 }),
      e: pull('right', [204, -60]),
    },
  }),
  {
    jars: { left: 'ice', middle: 'fire', right: 'fire' },
    rooms: { lowWest: 'yeti', low: 'girl', lowEast: 'bat' },
    guide: ['a', 'e'],
  },
);
