import { board, pull } from '../../../../../cbtx/game/define/board.ts';
import { level } from '../../../../../cbtx/game/define/level.ts';

export default level(
  board({
    jars: { left: [-204, 375] },
    rooms: { lowWest: [-204, -290], low: [0, -290], lowEast: [204, -290] },
    pipes: [
      ['left', 'lowWest'],
      [[0, 350], 'low'],
      [
        [-204, 150],
        [0, 150],
      ],
      [[0, 40], [204, 40], 'lowEast'],
      [
        [-204, -100],
        [0, -100],
      ],
    ],
    pins: {
      a: pull('right', [0, 316]),
      b: pull('left', [0, 6], { length: 100 }),
      c: pull('left', [-204, 250]),
    },
    stones: { ball: [0, 350] },
  }),
  { jars: { left: 'fire' }, rooms: { lowWest: 'yeti', low: 'ogre', lowEast: 'girl' }, guide: ['a', 'c'] },
);
