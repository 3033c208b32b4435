import { board, pull } from '../../../../../cbtx/game/define/board.ts';
import { level } from '../../../../../cbtx/game/define/level.ts';

export default level(
  board({
    jars: { left: [-204, 375], right: [0, 200] },
    rooms: { west: [-204, 90], lowWest: [-204, -290], lowEast: [204, -290] },
    pipes: [
      ['left', 'west'],
      ['west', 'lowWest'],
      ['right', [0, -80]],
      [[204, -80], 'lowEast'],
      [
        [-204, -80],
        [204, -80],
      ],
    ],
    pins: { a: pull('left', [-204, 265]), b: pull('right', [0, 85], { length: 100 }) },
    planks: [[-204, -145]],
  }),
  {
    jars: { left: 'fire', right: 'ice' },
    rooms: { west: 'golem, lit pit', lowWest: 'girl', lowEast: 'slime' },
    guide: ['b', 'a'],
  },
);
