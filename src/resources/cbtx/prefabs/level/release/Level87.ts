import { board, pull, push } from '../../../../../cbtx/game/define/board.ts';
import { level } from '../../../../../cbtx/game/define/level.ts';

export default level(
  board({
    jars: { deepLeft: [-204, -328], right: [204, 375] },
    rooms: { west: [-204, 40], centre: [0, 40], lowEast: [204, -290], highWest: [-204, 337], high: [0, 337] },
    pipes: [
      ['west', 'centre'],
      ['highWest', 'deepLeft'],
      ['right', 'lowEast'],
      ['centre', [204, 40]],
      ['high', [0, -125]],
      [
        [0, -125],
        [-204, -125],
      ],
    ],
    pins: {
      a: pull('right', [204, 265]),
      b: push('up', [148, 40], { length: 170 }),
      c: pull('down', [-102, -125], { length: 100 }),
    },
  }),
  {
    jars: { deepLeft: 'poison', right: 'ice' },
    rooms: { west: 'yeti, lit pit', centre: 'girl', lowEast: 'slime, pit', highWest: 'golem, lit pit', high: 'girl' },
    guide: ['b in', 'a'],
  },
);
