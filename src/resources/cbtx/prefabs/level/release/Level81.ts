import { board, pull } from '../../../../../cbtx/game/define/board.ts';
import { level } from '../../../../../cbtx/game/define/level.ts';

export default level(
  board({
    jars: { middle: [0, 375], right: [204, 375] },
    rooms: { lowWest: [-204, -290], low: [0, -290], lowEast: [204, -290] },
    pipes: [
      ['middle', 'low'],
      ['right', 'lowEast'],
      [[-204, 200], 'lowWest'],
      [
        [-204, 200],
        [0, 200],
      ],
      [
        [0, -80],
        [204, -80],
      ],
    ],
    pins: {
      a: pull('up', [-102, 200], { length: 100 }),
      b: pull('left', [204, 130], { length: 304 }),
      c: pull('right', [-204, -10], { length: 304 }),
    },
  }),
  {
    jars: { middle: 'ice', right: 'fire' },
    rooms: { lowWest: 'girl', low: 'girl, lit pit', lowEast: 'slime' },
    guide: ['c', 'b'],
  },
);
