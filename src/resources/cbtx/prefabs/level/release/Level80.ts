import { board, pull } from '../../../../../cbtx/game/define/board.ts';
import { level } from '../../../../../cbtx/game/define/level.ts';

export default level(
  board({
    jars: { right: [204, 375] },
    rooms: { lowWest: [-204, -290], low: [0, -290], east: [204, 10] },
    pipes: [
      [[-204, 224], 'lowWest'],
      [[0, 224], 'low'],
      ['right', 'east'],
      ['east', [0, -30]],
    ],
    pins: { a: pull('right', [-204, 190], { length: 304 }), b: pull('right', [204, 280]) },
    planks: [[0, -64]],
    stones: { ball: [-204, 224], other: [0, 224] },
  }),
  {
    jars: { right: 'fire' },
    rooms: { lowWest: 'ogre', low: 'girl', east: 'yeti, lit pit' },
    guide: ['a', 'b'],
  },
);
