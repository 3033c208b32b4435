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
      ['high', 'deep'],
      ['east', [204, -125]],
      ['west', [0, 40]],
      [
        [0, -125],
        [204, -125],
      ],
    ],
    pins: {
      a: pull('left', [-204, 265]),
      b: pull('left', [-204, 185]),
      c: pull('right', [0, 135], { length: 100 }),
      d: pull('down', [-56, 40], { length: 100 }),
      e: pull('left', [0, -190], { length: 100 }),
    },
  }),
  {
    jars: { left: 'ice', deep: 'poison' },
    rooms: { west: 'bat, pit', lowWest: 'golem', highEast: 'slime, torch', east: 'girl', high: 'bat, lit torch' },
    guide: ['a', 'c', 'b', 'e', 'highEast'],
  },
);
