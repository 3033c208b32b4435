import { board, pull, push } from '../../../../../cbtx/game/define/board.ts';
import { level } from '../../../../../cbtx/game/define/level.ts';

export default level(
  board({
    jars: { top: [0, 375, 588] },
    rooms: { lowWest: [-204, -290], low: [0, -290], lowEast: [204, -290] },
    pipes: [
      ['top', [-204, 100], 'lowWest'],
      ['top', [0, 100], 'low'],
      ['top', [204, 100], 'lowEast'],
      [
        [-204, 60],
        [0, 60],
      ],
    ],
    pins: {
      a: pull('left', [-204, 190]),
      b: pull('right', [0, 190], { length: 100 }),
      c: pull('right', [204, 130]),
      d: push('up', [-102, 60], { length: 150 }),
    },
  }),
  {
    jars: { top: 'half ice' },
    rooms: { lowWest: 'golem, torch', low: 'girl', lowEast: 'ogre, torch' },
    guide: ['c', 'd in', 'a'],
  },
);
