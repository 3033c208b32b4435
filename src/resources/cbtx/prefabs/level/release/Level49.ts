import { board, pull } from '../../../../../cbtx/game/define/board.ts';
import { level } from '../../../../../cbtx/game/define/level.ts';

export default level(
  board({
    jars: { left: [-204, 375], middle: [0, 375], right: [204, 375] },
    rooms: { lowWest: [-204, -290], low: [0, -290], lowEast: [204, -290] },
    pipes: [
      ['left', [-204, 180], [102, 180], [102, -110], [204, -110], 'lowEast'],
      ['middle', [0, 70], [-204, 70], 'lowWest'],
      ['right', [204, -20], [0, -20], 'low'],
    ],
    pins: { a: pull('left', [-204, 265]), b: pull('right', [0, 265], { length: 100 }), c: pull('right', [204, 265]) },
    bridges: [
      [0, 180],
      [102, -20],
    ],
  }),
  {
    jars: { left: 'fire', middle: 'ice', right: 'fire' },
    rooms: { lowWest: 'ogre', low: 'girl', lowEast: 'yeti, lit pit' },
    guide: ['a', 'b'],
  },
);
