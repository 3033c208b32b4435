import { board, pull } from '../../../../../cbtx/game/define/board.ts';
import { level } from '../../../../../cbtx/game/define/level.ts';

export default level(
  board({
    jars: { right: [204, 375], middle: [0, 375] },
    rooms: { lowWest: [-204, -290], low: [0, -290], lowEast: [204, -290] },
    pipes: [
      ['middle', 'low'],
      ['right', 'lowEast'],
      [[-204, 10], 'lowWest'],
      [
        [-204, 10],
        [0, 10],
      ],
    ],
    pins: {
      a: pull('right', [0, 160], { length: 100 }),
      b: pull('up', [-102, 10], { length: 100 }),
      c: pull('left', [204, -85], { length: 304 }),
    },
  }),
  {
    jars: { right: 'half ice', middle: 'half ice' },
    rooms: { lowWest: 'ogre', low: 'bat, pit', lowEast: 'girl, pit' },
    guide: ['a', 'b', 'lowEast', 'c'],
  },
);
