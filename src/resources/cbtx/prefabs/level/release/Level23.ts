import { board, pull, push } from '../../../../../cbtx/game/define/board.ts';
import { level } from '../../../../../cbtx/game/define/level.ts';

export default level(
  board({
    jars: { left: [-204, 375], middle: [0, 375] },
    rooms: { lowWest: [-204, -290], lowEast: [204, -290] },
    pipes: [
      ['left', 'lowWest'],
      ['middle', [0, 0], [-204, 0]],
      [[0, 150], [204, 150], 'lowEast'],
    ],
    pins: {
      a: pull('left', [-204, 250]),
      b: pull('right', [0, 250], { length: 100 }),
      c: push('up', [102, 150], { length: 170 }),
    },
    corn: [[-204, -90]],
  }),
  {
    jars: { left: 'fire', middle: 'ice' },
    rooms: { lowWest: 'ogre', lowEast: 'girl' },
    guide: ['c in', 'b'],
  },
);
