import { board, pull } from '../../../../../cbtx/game/define/board.ts';
import { level } from '../../../../../cbtx/game/define/level.ts';

export default level(
  board({
    jars: { middle: [0, 375], deepRight: [204, -328] },
    rooms: { lowWest: [-204, -290], centre: [0, 40], highEast: [204, 337] },
    pipes: [
      ['middle', 'centre'],
      ['highEast', 'deepRight'],
      ['centre', [0, -125]],
      [[-204, -125], 'lowWest'],
      [
        [-204, -125],
        [204, -125],
      ],
    ],
    pins: {
      a: pull('left', [0, 185], { length: 100 }),
      b: pull('down', [102, -125], { length: 100 }),
      c: pull('right', [204, -190]),
    },
  }),
  {
    jars: { middle: 'half ice', deepRight: 'poison' },
    rooms: { lowWest: 'girl, torch', centre: 'bat', highEast: 'golem, lit torch' },
    guide: ['c', 'lowWest', 'a'],
  },
);
