import { board, pull } from '../../../../../cbtx/game/define/board.ts';
import { level } from '../../../../../cbtx/game/define/level.ts';

export default level(
  board({
    jars: { left: [-204, 375], middle: [0, 375], right: [204, 375] },
    rooms: { west: [-204, 40], lowWest: [-204, -290], low: [0, -290], east: [204, 40] },
    pipes: [
      ['left', 'west'],
      ['west', 'lowWest'],
      ['right', 'east'],
      ['middle', 'low'],
      [[0, 40], 'east'],
      [
        [-204, -125],
        [0, -125],
      ],
    ],
    pins: { a: pull('left', [-204, 265]), b: pull('left', [204, 185], { length: 304 }) },
  }),
  {
    jars: { left: 'fire', middle: 'fire', right: 'ice' },
    rooms: { west: 'yeti', lowWest: 'bat', low: 'girl, lit torch', east: 'girl, lit torch' },
    guide: ['b half', 'a'],
  },
);
