import { board, pull } from '../../../../../cbtx/game/define/board.ts';
import { level } from '../../../../../cbtx/game/define/level.ts';

export default level(
  board({
    jars: { middle: [-102, 375] },
    rooms: { low: [-102, -290], lowEast: [102, -290] },
    pipes: [
      ['middle', 'low'],
      [[102, 190], 'lowEast'],
      [
        [-102, 190],
        [102, 190],
      ],
      [
        [-102, -60],
        [102, -60],
      ],
    ],
    pins: {
      a: pull('right', [-102, 65], { length: 100 }),
      b: pull('right', [102, 65]),
      c: pull('down', [0, -60], { length: 100 }),
      d: pull('right', [102, -120]),
    },
  }),
  {
    jars: { middle: 'fire' },
    rooms: { low: 'girl', lowEast: 'golem, torch' },
    guide: ['b', 'd'],
  },
);
