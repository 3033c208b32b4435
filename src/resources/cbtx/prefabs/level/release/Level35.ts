import { board, pull, push } from '../../../../../cbtx/game/define/board.ts';
import { level } from '../../../../../cbtx/game/define/level.ts';

export default level(
  board({
    jars: { left: [-204, 375], deepRight: [204, -328] },
    rooms: { lowWest: [-204, -290], high: [0, 337], low: [0, -290], highEast: [204, 337] },
    pipes: [
      ['left', 'lowWest'],
      ['high', 'low'],
      ['highEast', 'deepRight'],
      [
        [-204, 10],
        [204, 10],
      ],
    ],
    pins: {
      a: pull('left', [-204, 90]),
      b: push('down', [-102, 10], { length: 170 }),
      c: pull('left', [204, -125], { length: 304 }),
    },
  }),
  {
    jars: { left: 'half ice', deepRight: 'poison' },
    rooms: { lowWest: 'slime, pit', high: 'girl', low: 'girl, pit', highEast: 'girl, lit pit' },
    guide: ['a'],
  },
);
