import { board, pull } from '../../../../../cbtx/game/define/board.ts';
import { level } from '../../../../../cbtx/game/define/level.ts';

export default level(
  board({
    jars: { left: [-204, 375], right: [204, 375] },
    rooms: { lowWest: [-204, -290], low: [0, -290], lowEast: [204, -290] },
    pipes: [
      ['left', [-204, 60], [204, 60], 'lowEast'],
      ['right', [204, 60]],
      [[0, 60], 'low'],
      [[-204, 60], 'lowWest'],
    ],
    pins: { a: pull('left', [-204, 265]), b: pull('right', [204, 265]), c: pull('left', [-204, -60]) },
    sponges: [[0, -60]],
  }),
  {
    jars: { left: 'fire', right: 'ice' },
    rooms: { lowWest: 'ogre', low: 'girl', lowEast: 'yeti' },
    guide: ['b', 'c'],
  },
);
