import { board, pull } from '../../../../../cbtx/game/define/board.ts';
import { level } from '../../../../../cbtx/game/define/level.ts';

export default level(
  board({
    jars: { left: [-110, 375], right: [140, 375] },
    rooms: { east: [140, 120], low: [-20, -250] },
    pipes: [
      ['left', [-110, 0], [0, 0]],
      [[0, 240], 'low'],
      ['right', 'east'],
      ['east', [160, -250], 'low'],
    ],
    pins: { a: pull('left', [-110, 80]), b: pull('right', [140, 265]) },
    ice: [[0, 195]],
    corn: [[0, -70]],
  }),
  {
    jars: { left: 'fire', right: 'ice' },
    rooms: { east: 'girl, pit', low: 'ogre, umbrella' },
    guide: ['a', 'east', 'b'],
  },
);
