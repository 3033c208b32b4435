import { board, pull } from '../../../../../cbtx/game/define/board.ts';
import { level } from '../../../../../cbtx/game/define/level.ts';

export default level(
  board({
    jars: { left: [-204, 375], deepLeft: [-204, -328] },
    rooms: { west: [-204, 40], centre: [0, 40], east: [204, 40], highEast: [204, 337] },
    pipes: [
      ['west', 'centre'],
      ['centre', 'east'],
      ['left', 'west'],
      ['centre', [0, -125]],
      ['highEast', [204, -125]],
      [[-204, -125], 'deepLeft'],
      [
        [-204, -125],
        [204, -125],
      ],
    ],
    pins: {
      a: pull('left', [-204, 185]),
      b: pull('down', [-102, -125], { length: 100 }),
      c: pull('down', [102, -125], { length: 100 }),
    },
  }),
  {
    jars: { left: 'ice', deepLeft: 'poison' },
    rooms: { west: 'slime, pit', centre: 'girl', east: 'bat, pit', highEast: 'girl' },
    guide: ['west', 'east', 'b'],
  },
);
