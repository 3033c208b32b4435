import { board, pull } from '../../../../../cbtx/game/define/board.ts';
import { level } from '../../../../../cbtx/game/define/level.ts';

export default level(
  board({
    jars: { middle: [0, 375], right: [204, 375] },
    rooms: { west: [-204, 40], lowWest: [-204, -290], east: [204, 40], lowEast: [204, -290] },
    pipes: [
      ['west', 'lowWest'],
      ['right', 'east'],
      ['east', 'lowEast'],
      ['west', [0, 40]],
      ['middle', [0, -125]],
      [
        [0, -125],
        [204, -125],
      ],
    ],
    pins: {
      a: pull('right', [204, 185]),
      b: pull('down', [-56, 40], { length: 100 }),
      c: pull('right', [0, -40], { length: 100 }),
    },
  }),
  {
    jars: { middle: 'ice', right: 'ice' },
    rooms: { west: 'girl, pit', lowWest: 'slime', east: 'bat', lowEast: 'girl, pit' },
    guide: ['west', 'b', 'lowEast', 'a'],
  },
);
