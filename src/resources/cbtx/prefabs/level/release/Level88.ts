import { board, pull } from '../../../../../cbtx/game/define/board.ts';
import { level } from '../../../../../cbtx/game/define/level.ts';

export default level(
  board({
    jars: { middle: [0, 375], deepRight: [204, -328] },
    rooms: { lowWest: [-204, -290], low: [0, -290], highEast: [204, 337], highWest: [-204, 337] },
    pipes: [
      ['highWest', 'lowWest'],
      ['middle', 'low'],
      ['highEast', 'deepRight'],
      [
        [-204, 10],
        [0, 10],
      ],
    ],
    pins: {
      a: pull('left', [0, 240], { length: 100 }),
      b: pull('right', [-204, 120], { length: 304 }),
      c: pull('down', [-102, 10], { length: 100 }),
      d: pull('left', [204, -125], { length: 304 }),
    },
  }),
  {
    jars: { middle: 'half ice', deepRight: 'poison' },
    rooms: { lowWest: 'ogre, pit', low: 'girl, pit', highEast: 'slime, pit', highWest: 'girl, pit' },
    guide: ['a', 'b', 'c', 'low', 'highEast', 'd'],
  },
);
