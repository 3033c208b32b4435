import { board, pull } from '../../../../../cbtx/game/define/board.ts';
import { level } from '../../../../../cbtx/game/define/level.ts';

export default level(
  board({
    jars: { left: [-204, 375] },
    rooms: { west: [-204, 10], low: [0, -290], east: [204, -20] },
    pipes: [
      ['left', 'west'],
      [[0, 350], 'low'],
      [
        [-204, 195],
        [0, 195],
      ],
      [[0, -20], 'east'],
      ['west', [-204, -290], 'low'],
      ['low', [204, -290], 'east'],
    ],
    pins: {
      a: pull('left', [-204, 265]),
      b: pull('right', [0, 316]),
      c: pull('left', [-204, -190]),
    },
    glass: [[0, 90]],
    stones: { ball: [0, 350] },
  }),
  { jars: { left: 'fire' }, rooms: { west: 'yeti', low: 'ogre', east: 'girl' }, guide: ['a', 'c'] },
);
