import { board, pull, push } from '../../../../../cbtx/game/define/board.ts';
import { level } from '../../../../../cbtx/game/define/level.ts';

export default level(
  board({
    jars: { left: [-204, 375], right: [204, 375] },
    rooms: { lowWest: [-204, -290], low: [0, -290], lowEast: [204, -290] },
    pipes: [
      ['left', [-204, 110], [204, 110], 'lowEast'],
      ['right', [204, 110]],
      [[0, 110], 'low'],
      [[-204, 110], 'lowWest'],
    ],
    pins: { a: pull('left', [-204, 265]), b: pull('right', [204, 265]), c: push('up', [102, 110], { length: 100 }) },
    planks: [[0, -80]],
  }),
  {
    jars: { left: 'fire', right: 'ice' },
    rooms: { lowWest: 'ogre', low: 'bat as girl', lowEast: 'girl as golem' },
    guide: ['c in', 'a'],
  },
);
