import { board, pull } from '../../../../../cbtx/game/define/board.ts';
import { level } from '../../../../../cbtx/game/define/level.ts';

export default level(
  board({
    jars: { left: [-150, 375, 150], right: [150, 375, 150] },
    rooms: { centre: [0, -8, 400], low: [0, -290] },
    pipes: [
      ['left', [-150, 100], 'centre'],
      [
        [-150, 200],
        [0, 200],
      ],
      [[0, 296], 'centre'],
      ['right', [150, 100], 'centre'],
      ['centre', 'low'],
    ],
    pins: { a: pull('right', [0, 262], { length: 100 }), b: pull('left', [-150, 140]), c: pull('right', [150, 250]) },
    glass: [[0, 150]],
    corn: [[0, -149]],
    stones: { ball: [0, 296] },
  }),
  {
    jars: { left: 'ice', right: 'fire' },
    rooms: { centre: 'ogre', low: 'girl' },
    guide: ['c'],
  },
);
