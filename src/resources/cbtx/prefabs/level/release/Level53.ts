import { board, pull } from '../../../../../cbtx/game/define/board.ts';
import { level } from '../../../../../cbtx/game/define/level.ts';

export default level(
  board({
    jars: { deepRight: [204, -328], right: [204, 375] },
    rooms: { lowWest: [-204, -290], low: [0, -290], east: [204, 40] },
    pipes: [
      ['deepRight', 'east'],
      ['right', 'east'],
      ['east', [-204, 40], 'lowWest'],
      [[0, 40], 'low'],
    ],
    pins: { a: pull('right', [204, -160]), b: pull('right', [204, 225]) },
    balloons: [[60, 40]],
  }),
  {
    jars: { deepRight: 'poison', right: 'ice' },
    rooms: { lowWest: 'yeti', low: 'girl, pit', east: 'ogre, pit' },
    guide: ['low', 'b'],
  },
);
