import { board, pull } from '../../../../../cbtx/game/define/board.ts';
import { level } from '../../../../../cbtx/game/define/level.ts';

export default level(
  board({
    jars: { deep: [-90, -328] },
    rooms: { high: [80, 230], lowEast: [204, -290] },
    pipes: [
      ['deep', [-90, 230], 'high'],
      [
        [-90, -205],
        [60, -205],
        [60, -70],
        [204, -70],
      ],
      [[204, 264], 'lowEast'],
    ],
    pins: { a: pull('right', [-90, -126], { length: 245 }) },
    glass: [[204, 230]],
    balloons: [[204, -35]],
    stones: { ball: [204, 264] },
  }),
  {
    jars: { deep: 'poison' },
    rooms: { high: 'ogre, torch', lowEast: 'girl' },
    guide: ['a', 'high'],
  },
);
