import { board, pull } from '../../../../../cbtx/game/define/board.ts';
import { level } from '../../../../../cbtx/game/define/level.ts';

export default level(
  board({
    jars: { left: [-204, 375], right: [204, 375] },
    rooms: { west: [-204, 40], low: [0, -290], lowEast: [204, -290] },
    pipes: [
      ['left', 'west'],
      ['right', 'lowEast'],
      [[0, 225], 'low'],
      [
        [-204, 225],
        [0, 225],
      ],
      [
        [0, 40],
        [204, 40],
      ],
    ],
    pins: {
      a: pull('right', [204, 265]),
      b: pull('left', [-204, 185]),
      c: pull('left', [0, 135], { length: 100 }),
      d: pull('right', [204, 135]),
      e: pull('down', [102, 40], { length: 100 }),
    },
  }),
  {
    jars: { left: 'ice', right: 'fire' },
    rooms: { west: 'slime', low: 'girl', lowEast: 'bat' },
    guide: ['a', 'b', 'd'],
  },
);
