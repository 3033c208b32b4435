import { board, pull, push } from '../../../../../cbtx/game/define/board.ts';
import { level } from '../../../../../cbtx/game/define/level.ts';

export default level(
  board({
    jars: { left: [-204, 375], middle: [0, 375], right: [204, 375] },
    rooms: { lowWest: [-204, -290], lowEast: [204, -290] },
    pipes: [
      ['left', 'lowWest'],
      ['right', 'lowEast'],
      ['middle', [0, 200]],
      [
        [0, 60],
        [0, -80],
      ],
      [
        [0, 200],
        [204, 200],
      ],
      [
        [-204, 60],
        [0, 60],
      ],
      [
        [0, -80],
        [204, -80],
      ],
    ],
    pins: { a: pull('left', [-204, 130]), b: push('up', [-102, 60], { length: 170 }), c: pull('right', [204, -10]) },
  }),
  {
    jars: { left: 'ice', middle: 'fire', right: 'ice' },
    rooms: { lowWest: 'slime, torch', lowEast: 'girl' },
    guide: ['b in', 'a'],
  },
);
