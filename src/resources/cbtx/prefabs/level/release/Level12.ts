import { board, pull } from '../../../../../cbtx/game/define/board.ts';
import { level } from '../../../../../cbtx/game/define/level.ts';

export default level(
  board({
    jars: { left: [-204, 365], middle: [0, 365] },
    rooms: { west: [-204, -290], centre: [0, -290], east: [204, -290] },
    pipes: [
      ['left', 'west'],
      ['middle', 'centre'],
      [[0, -60], [204, -60], 'east'],
    ],
    pins: { a: pull('right', [-204, 190], { length: 304 }) },
  }),
  {
    jars: { left: 'fire', middle: 'fire' },
    rooms: { west: 'ogre', centre: 'girl', east: 'girl' },
    guide: ['a half'],
  },
);
