import { board, pull } from '../../../../../cbtx/game/define/board.ts';
import { level } from '../../../../../cbtx/game/define/level.ts';

export default level(
  board({
    jars: { left: [-204, 375], middle: [0, 375] },
    rooms: { west: [-204, 40], centre: [0, 40], low: [0, -290] },
    pipes: [
      ['west', 'centre'],
      ['left', 'west'],
      ['middle', 'centre'],
      ['centre', 'low'],
    ],
    pins: { a: pull('right', [-204, 265], { length: 304 }) },
  }),
  {
    jars: { left: 'fire', middle: 'ice' },
    rooms: { west: 'golem', centre: 'ogre, torch', low: 'girl, torch' },
    guide: ['low', 'a'],
  },
);
