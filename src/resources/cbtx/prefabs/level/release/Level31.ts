import { board, pull } from '../../../../../cbtx/game/define/board.ts';
import { level } from '../../../../../cbtx/game/define/level.ts';

export default level(
  board({
    jars: { left: [-204, 375], middle: [0, 375], deepRight: [204, -328] },
    rooms: { west: [-204, 40], lowWest: [-204, -290], low: [0, -290] },
    pipes: [
      ['left', 'west'],
      ['west', 'lowWest'],
      ['middle', 'low'],
      [[204, -125], 'deepRight'],
      [
        [-204, -125],
        [204, -125],
      ],
    ],
    pins: {
      a: pull('left', [-204, 265]),
      b: pull('left', [0, 135], { length: 100 }),
      c: pull('up', [102, -125], { length: 100 }),
    },
  }),
  {
    jars: { left: 'ice', middle: 'fire', deepRight: 'poison' },
    rooms: { west: 'girl, pit', lowWest: 'bat, pit', low: 'girl, pit' },
    guide: ['west', 'low', 'a'],
  },
);
