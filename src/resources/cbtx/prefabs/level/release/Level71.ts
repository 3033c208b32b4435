import { board, pull } from '../../../../../cbtx/game/define/board.ts';
import { level } from '../../../../../cbtx/game/define/level.ts';

export default level(
  board({
    jars: { left: [-204, 375], middle: [0, 375], right: [204, 375], deepLeft: [-204, -328] },
    rooms: { west: [-204, 40], east: [204, 40], low: [0, -290] },
    pipes: [
      ['left', 'west'],
      ['right', 'east'],
      ['west', 'east'],
      ['middle', 'low'],
      [[-204, 40], 'deepLeft'],
      [
        [-204, 40],
        [0, 40],
      ],
    ],
    pins: {
      a: pull('right', [-204, 265], { length: 304 }),
      b: pull('right', [204, 185]),
      c: pull('left', [0, 135], { length: 100 }),
      d: pull('right', [-204, -110], { length: 304 }),
    },
  }),
  {
    jars: { left: 'fire', middle: 'ice', right: 'fire', deepLeft: 'poison' },
    rooms: { west: 'slime', east: 'girl, lit pit', low: 'bat' },
    guide: ['c', 'a', 'd'],
  },
);
