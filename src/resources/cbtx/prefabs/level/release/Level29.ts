import { board, pull } from '../../../../../cbtx/game/define/board.ts';
import { level } from '../../../../../cbtx/game/define/level.ts';

export default level(
  board({
    jars: { top: [0, 345] },
    rooms: { lowWest: [-150, -240], lowEast: [150, -240] },
    pipes: [
      ['top', [0, -65], [-213, -65], 'lowWest'],
      [[0, -65], [213, -65], 'lowEast'],
      [
        [-140, 204],
        [-140, -65],
      ],
      [
        [140, 204],
        [140, -65],
      ],
    ],
    pins: { a: pull('left', [-140, 170]), b: pull('right', [140, 170]), c: pull('right', [0, 240], { length: 100 }) },
    stones: { his: [-140, 204], hers: [140, 204] },
  }),
  {
    jars: { top: 'fire' },
    rooms: { lowWest: 'ogre', lowEast: 'girl' },
    guide: ['b', 'c'],
  },
);
