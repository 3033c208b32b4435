import { board, pull } from '../../../../../cbtx/game/define/board.ts';
import { level } from '../../../../../cbtx/game/define/level.ts';

export default level(
  board({
    jars: { middle: [0, 375], right: [204, 375] },
    rooms: { lowWest: [-204, -290], low: [0, -290], lowEast: [204, -290] },
    pipes: [
      ['middle', 'low'],
      ['right', 'lowEast'],
      [[-204, 190], 'lowWest'],
      [
        [-204, 190],
        [0, 190],
      ],
      [
        [0, -60],
        [204, -60],
      ],
    ],
    pins: { a: pull('left', [204, 250], { length: 304 }), b: pull('right', [204, -120]) },
  }),
  {
    jars: { middle: 'ice', right: 'fire' },
    rooms: { lowWest: 'yeti, pit', low: 'girl, pit', lowEast: 'slime' },
    guide: ['b', 'low', 'a'],
  },
);
