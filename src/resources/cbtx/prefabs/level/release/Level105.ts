import { board, pull, push } from '../../../../../cbtx/game/define/board.ts';
import { level } from '../../../../../cbtx/game/define/level.ts';

export default level(
  board({
    jars: { left: [-204, 375], deepRight: [204, -328] },
    rooms: { lowWest: [-204, -290], high: [0, 337], highEast: [204, 337] },
    pipes: [
      ['left', 'lowWest'],
      ['highEast', 'deepRight'],
      ['high', [0, 10]],
      [
        [-204, 10],
        [204, 10],
      ],
    ],
    pins: {
      a: pull('left', [-204, 240]),
      b: push('down', [-102, 10], { length: 170 }),
      c: pull('left', [204, -125], { length: 304 }),
    },
  }),
  {
    jars: { left: 'half ice', deepRight: 'poison' },
    rooms: { lowWest: 'girl', high: 'girl, pit', highEast: 'slime, torch' },
    guide: ['b in', 'highEast', 'c'],
  },
);
