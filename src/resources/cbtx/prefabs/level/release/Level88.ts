import { board, pull } from '../../../../../cbtx/game/define/board.ts';
import { level } from '../../../../../cbtx/game/define/level.ts';

export default level(
  board({
    jars: { left: [-204, 375] },
    rooms: { east: [165, 50], lowWest: [-204, -290], low: [0, -290] },
    pipes: [
      ['left', [-204, 50], [0, 50]],
      [
        [-204, 230],
        [0, 230],
      ],
      [[0, 350], 'low'],
      [[0, -50], [-204, -50], 'lowWest'],
    ],
    pins: {
      a: pull('right', [0, 316]),
      b: pull('down', [-102, 230], { length: 100 }),
      c: pull('left', [-204, 140]),
    },
    planks: [[0, -145]],
    dynamite: [[0, 50]],
    stones: { ball: [0, 350] },
  }),
  { jars: { left: 'fire' }, rooms: { east: 'ogre', lowWest: 'yeti', low: 'girl' }, guide: ['a', 'c'] },
);
