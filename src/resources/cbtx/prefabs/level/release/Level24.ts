import { board, pull } from '../../../../../cbtx/game/define/board.ts';
import { level } from '../../../../../cbtx/game/define/level.ts';

export default level(
  board({
    jars: { middle: [0, 330] },
    rooms: { west: [-204, -190], low: [0, -190], east: [204, -190] },
    pipes: [
      ['middle', 'low'],
      [[0, 150], [-204, 150], 'west'],
      [[0, 150], [204, 150], 'east'],
    ],
    pins: { a: pull('left', [-204, 20]), b: pull('right', [0, 20], { length: 100 }), c: pull('right', [204, 20]) },
  }),
  {
    jars: { middle: 'fire' },
    rooms: { west: 'slime', low: 'ogre as girl', east: 'girl as yeti' },
    guide: ['a', 'b'],
  },
);
