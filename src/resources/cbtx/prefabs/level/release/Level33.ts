import { board, pull } from '../../../../../cbtx/game/define/board.ts';
import { level } from '../../../../../cbtx/game/define/level.ts';

export default level(
  board({
    jars: { middle: [0, 375], right: [204, 375] },
    rooms: { west: [-204, 0], low: [0, -250], lowEast: [204, -250] },
    pipes: [
      ['middle', 'low'],
      [[0, 200], [-204, 200], 'west'],
      ['right', [204, 110], [0, 110]],
      ['low', 'lowEast'],
    ],
    pins: { a: pull('left', [0, 265], { length: 100 }), b: pull('right', [204, 265]) },
    ice: [[0, 20]],
  }),
  {
    jars: { middle: 'fire', right: 'ice' },
    rooms: { west: 'ogre, lit torch', low: 'girl, pit', lowEast: 'yeti' },
    guide: ['low', 'a'],
  },
);
