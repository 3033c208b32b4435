import { board, pull } from '../../../../../cbtx/game/define/board.ts';
import { level } from '../../../../../cbtx/game/define/level.ts';

export default level(
  board({
    jars: { left: [-204, 375], middle: [0, 375], right: [204, 375] },
    rooms: { west: [-204, 40], low: [0, -290], east: [204, 40] },
    pipes: [
      ['left', 'west'],
      ['right', 'east'],
      ['middle', 'low'],
      ['west', [-204, -125]],
      [[0, 40], 'east'],
      [
        [-204, -125],
        [0, -125],
      ],
    ],
    pins: {
      a: pull('left', [-204, 265]),
      b: pull('left', [0, 265], { length: 100 }),
      c: pull('right', [204, 265]),
      d: pull('down', [58, 40], { length: 100 }),
      e: pull('left', [0, -40], { length: 100 }),
    },
  }),
  {
    jars: { left: 'half ice', middle: 'half ice', right: 'half ice' },
    rooms: { west: 'girl', low: 'yeti, pit', east: 'bat, pit' },
    guide: ['b', 'c', 'e'],
  },
);
