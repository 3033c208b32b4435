import { board, pull, push } from '../../../../../cbtx/game/define/board.ts';
import { level } from '../../../../../cbtx/game/define/level.ts';

export default level(
  board({
    jars: { middle: [0, 375] },
    rooms: { west: [-204, -130], east: [204, -130] },
    pipes: [
      ['middle', [0, 200], [-204, 200], 'west'],
      [[0, 200], [204, 200], 'east'],
      [[0, 200], [0, -130], 'west'],
    ],
    pins: {
      a: pull('right', [0, 262], { length: 130 }),
      b: push('right', [0, 10], { length: 130 }),
      c: push('right', [204, 110], { length: 130 }),
    },
  }),
  {
    jars: { middle: 'ice' },
    rooms: { west: 'girl as ogre, umbrella', east: 'bat as girl' },
    guide: ['b in', 'a'],
  },
);
