import { board, pull } from '../../../../../cbtx/game/define/board.ts';
import { level } from '../../../../../cbtx/game/define/level.ts';

export default level(
  board({
    jars: { left: [-150, 375], middle: [60, 375] },
    rooms: { west: [-150, 120], lowWest: [-150, -250], east: [204, 0], low: [60, -290] },
    pipes: [
      ['left', 'west'],
      ['west', 'lowWest'],
      ['middle', 'low'],
      [[60, 160], [204, 160], 'east'],
      [
        [-20, 150],
        [-20, -20],
        [60, -20],
      ],
    ],
    pins: { a: pull('left', [-150, 266]), b: pull('right', [60, 256]) },
    ice: [[-20, 150]],
    corn: [[60, -100]],
  }),
  {
    jars: { left: 'ice', middle: 'fire' },
    rooms: { west: 'girl, pit', lowWest: 'yeti', east: 'slime', low: 'girl' },
    guide: ['b', 'west', 'a'],
  },
);
