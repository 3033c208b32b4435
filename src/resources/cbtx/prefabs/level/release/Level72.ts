import { board, pull } from '../../../../../cbtx/game/define/board.ts';
import { level } from '../../../../../cbtx/game/define/level.ts';

export default level(
  board({
    jars: { middle: [0, 375], deepRight: [204, -328] },
    rooms: { lowWest: [-204, -290], low: [0, -290], highEast: [204, 337] },
    pipes: [
      ['middle', 'low'],
      ['highEast', 'deepRight'],
      [[-204, 10], 'lowWest'],
      [
        [-204, 10],
        [0, 10],
      ],
    ],
    pins: {
      a: pull('left', [0, 240], { length: 100 }),
      b: pull('left', [204, 90], { length: 304 }),
      c: pull('left', [204, -125], { length: 304 }),
    },
  }),
  {
    jars: { middle: 'ice', deepRight: 'poison' },
    rooms: { lowWest: 'yeti, pit', low: 'girl, pit', highEast: 'ogre, pit' },
    guide: ['a', 'b', 'low', 'highEast', 'c'],
  },
);
