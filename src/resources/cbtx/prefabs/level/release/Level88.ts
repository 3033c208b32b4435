import { board, pull } from '../../../../../cbtx/game/define/board.ts';
import { level } from '../../../../../cbtx/game/define/level.ts';

export default level(
  board({
    jars: { left: [-204, 375], middle: [0, 375], right: [204, 375] },
    rooms: { lowWest: [-204, -290], low: [0, -290], lowEast: [204, -290] },
    pipes: [
      ['left', [-204, 200], [102, 200], [102, 20], [-204, 20], 'lowWest'],
      ['middle', [0, -70], [204, -70], 'lowEast'],
      ['right', [204, 110], [-102, 110], [-102, -130], [0, -130], 'low'],
    ],
    pins: { a: pull('left', [-204, 265]), b: pull('right', [0, 265], { length: 100 }), c: pull('right', [204, 265]) },
    bridges: [
      [0, 200],
      [0, 110],
      [102, 110],
      [0, 20],
      [-102, 20],
    ],
  }),
  {
    jars: { left: 'ice', middle: 'fire', right: 'ice' },
    rooms: { lowWest: 'girl', low: 'yeti', lowEast: 'bat, lit pit' },
    guide: ['b', 'c'],
  },
);
