import { board, pull } from '../../../../../cbtx/game/define/board.ts';
import { level } from '../../../../../cbtx/game/define/level.ts';

export default level(
  board({
    jars: { middle: [-102, 250, 108] },
    rooms: { lowWest: [-204, -290], low: [0, -290], lowEast: [204, -290] },
    pipes: [
      [[-204, 400], 'lowWest'],
      [[0, 400], 'low'],
      ['middle', [-102, -40], [204, -40], 'lowEast'],
      [
        [-102, 105],
        [-204, 105],
      ],
    ],
    pins: {
      a: pull('right', [-102, 142], { length: 94 }),
      b: pull('right', [-102, 35], { length: 94 }),
      c: pull('right', [-204, 366], { length: 304 }),
    },
    sponges: [
      [-204, 55],
      [0, -110],
    ],
    stones: { hers: [-204, 400], his: [0, 400] },
  }),
  {
    jars: { middle: 'ice' },
    rooms: { lowWest: 'girl', low: 'ogre', lowEast: 'yeti' },
    guide: ['a', 'c', 'b'],
  },
);
