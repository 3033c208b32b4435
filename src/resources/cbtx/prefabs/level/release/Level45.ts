import { board, pull } from '../../../../../cbtx/game/define/board.ts';
import { level } from '../../../../../cbtx/game/define/level.ts';

export default level(
  board({
    jars: { left: [-140, 375], right: [140, 375] },
    rooms: { west: [-140, -20], lowWest: [-140, -290], lowEast: [140, -290] },
    pipes: [
      ['left', 'west'],
      ['west', 'lowWest'],
      ['right', 'lowEast'],
      [
        [-140, 160],
        [20, 160],
        [20, -130],
        [140, -130],
      ],
    ],
    pins: { a: pull('left', [-140, 250]), b: pull('right', [140, 170]) },
    ice: [[20, 96]],
  }),
  {
    jars: { left: 'ice', right: 'fire' },
    rooms: { west: 'girl, pit', lowWest: 'slime', lowEast: 'yeti, lit torch' },
    guide: ['b', 'west', 'a'],
  },
);
