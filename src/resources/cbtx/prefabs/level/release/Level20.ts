import { board, pull } from '../../../../../cbtx/game/define/board.ts';
import { level } from '../../../../../cbtx/game/define/level.ts';

export default level(
  board({
    jars: { left: [-204, 375], right: [204, 375] },
    rooms: { lowWest: [-204, -290], low: [0, -290], lowEast: [204, -290] },
    pipes: [
      ['left', 'lowWest'],
      ['right', 'lowEast'],
      [[0, 190], 'low'],
      [
        [0, 190],
        [204, 190],
      ],
      [
        [-204, -60],
        [0, -60],
      ],
    ],
    pins: { a: pull('right', [204, 250]), b: pull('left', [-204, 65]), c: pull('right', [0, -120], { length: 100 }) },
  }),
  {
    jars: { left: 'fire', right: 'ice' },
    rooms: { lowWest: 'ogre, lit torch', low: 'girl', lowEast: 'slime' },
    guide: ['b', 'a'],
  },
);
