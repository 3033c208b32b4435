import { board, pull, push } from '../../../../../cbtx/game/define/board.ts';
import { level } from '../../../../../cbtx/game/define/level.ts';

export default level(
  board({
    jars: { middle: [0, 375] },
    rooms: { west: [-140, -10], lowEast: [140, -290] },
    pipes: [
      ['middle', [0, 190], [-140, 190], 'west'],
      ['west', [-140, -290], 'lowEast'],
      [[0, 190], [140, 190], 'lowEast'],
    ],
    pins: {
      a: pull('right', [0, 260]),
      b: push('right', [-140, 140], { length: 165 }),
      c: push('left', [140, 40], { length: 165 }),
    },
  }),
  {
    jars: { middle: 'ice' },
    rooms: { west: 'girl, umbrella', lowEast: 'ogre, umbrella' },
    guide: ['c in', 'a'],
  },
);
