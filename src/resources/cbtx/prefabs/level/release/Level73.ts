import { board, pull, push } from '../../../../../cbtx/game/define/board.ts';
import { level } from '../../../../../cbtx/game/define/level.ts';

export default level(
  board({
    jars: { middle: [0, 375] },
    rooms: { lowWest: [-204, -290], low: [0, -290], east: [204, 0] },
    pipes: [
      [[-204, 360], 'lowWest'],
      ['middle', 'low'],
      [
        [0, 195],
        [-204, 195],
      ],
      [[-204, 0], 'east'],
    ],
    pins: { a: pull('right', [-204, 262], { length: 304 }), b: push('left', [-204, 128], { length: 110 }) },
    bridges: [[0, 0]],
    stones: { ball: [-204, 296] },
  }),
  {
    jars: { middle: 'fire' },
    rooms: { lowWest: 'ogre', low: 'yeti', east: 'girl' },
    guide: ['a half', 'b in', 'a'],
  },
);
