import { board, pull } from '../../../../../cbtx/game/define/board.ts';
import { level } from '../../../../../cbtx/game/define/level.ts';

export default level(
  board({
    jars: { left: [-204, 375], deep: [0, -328], right: [204, 375], middle: [0, 375] },
    rooms: { west: [-204, 40], centre: [0, 40], lowEast: [204, -290], lowWest: [-204, -290] },
    pipes: [
      ['west', 'centre'],
      ['left', 'west'],
      ['middle', 'deep'],
      ['right', 'lowEast'],
      ['centre', [204, 40]],
      [[-204, -125], 'lowWest'],
      [
        [-204, -125],
        [0, -125],
      ],
    ],
    pins: {
      a: pull('left', [204, 265], { length: 100 }),
      b: pull('right', [-204, 185], { length: 304 }),
      c: pull('up', [148, 40], { length: 100 }),
      d: pull('right', [0, -190], { length: 100 }),
    },
  }),
  {
    jars: { left: 'half ice', deep: 'poison', right: 'half ice', middle: 'half fire' },
    rooms: { west: 'yeti, pit', centre: 'bat', lowEast: 'girl, pit', lowWest: 'girl, pit' },
    guide: ['c', 'lowEast', 'lowWest', 'a'],
  },
);
