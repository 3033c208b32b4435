import { board, pull } from '../../../../../cbtx/game/define/board.ts';
import { level } from '../../../../../cbtx/game/define/level.ts';

export default level(
  board({
    jars: { left: [-204, 375], deep: [0, -328] },
    rooms: { west: [-204, 40], lowWest: [-204, -290], highEast: [204, 337], east: [204, 40], high: [0, 337] },
    pipes: [
      ['left', 'west'],
      ['west', 'lowWest'],
      ['highEast', 'east'],
      ['east', [204, -125]],
      ['west', [0, 40]],
      ['high', [0, -125]],
      [[0, 40], 'deep'],
      [
        [0, -125],
        [204, -125],
      ],
    ],
    pins: {
      a: pull('left', [-204, 265]),
      b: pull('right', [-204, 185], { length: 304 }),
      c: pull('down', [-56, 40], { length: 100 }),
    },
  }),
  {
    jars: { left: 'ice', deep: 'poison' },
    rooms: { west: 'yeti, pit', lowWest: 'golem', highEast: 'slime, pit', east: 'girl, pit', high: 'bat, pit' },
    guide: ['a', 'b', 'highEast', 'high'],
  },
);
