import { board, pull } from '../../../../../cbtx/game/define/board.ts';
import { level } from '../../../../../cbtx/game/define/level.ts';

export default level(
  board({
    jars: { left: [-204, 375], middle: [0, 375] },
    rooms: { west: [-204, 40], low: [0, -290], lowEast: [204, -290], east: [204, 40] },
    pipes: [
      ['left', 'west'],
      ['west', 'east'],
      ['middle', 'low'],
      [[204, -125], 'lowEast'],
      [
        [0, -125],
        [204, -125],
      ],
    ],
    pins: { a: pull('right', [-204, 265], { length: 304 }) },
  }),
  {
    jars: { left: 'fire', middle: 'ice' },
    rooms: { west: 'golem', low: 'girl, torch', lowEast: 'girl, torch', east: 'ogre, torch' },
    guide: ['low', 'lowEast', 'a'],
  },
);
