import { board, pull } from '../../../../../cbtx/game/define/board.ts';
import { level } from '../../../../../cbtx/game/define/level.ts';

export default level(
  board({
    jars: { left: [-204, 375], right: [204, 375] },
    rooms: { lowWest: [-204, -290], low: [0, -290], lowEast: [204, -290] },
    pipes: [
      ['left', 'lowWest'],
      [[-204, 160], [0, 160], 'low'],
      ['right', 'lowEast'],
      [
        [0, 40],
        [204, 40],
      ],
    ],
    pins: { a: pull('left', [-204, 250]), b: pull('right', [204, 250]), c: pull('right', [204, -60]) },
    corn: [[0, -60]],
  }),
  {
    jars: { left: 'fire', right: 'ice' },
    rooms: { lowWest: 'slime, lit pit', low: 'ogre as girl', lowEast: 'girl as yeti' },
    guide: ['b', 'a'],
  },
);
