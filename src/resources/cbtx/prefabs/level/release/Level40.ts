import { board, pull } from '../../../../../cbtx/game/define/board.ts';
import { level } from '../../../../../cbtx/game/define/level.ts';

export default level(
  board({
    jars: { top: [0, 375], middle: [102, 130, 108] },
    rooms: { lowWest: [-204, -290], low: [0, -290], lowEast: [204, -290] },
    pipes: [
      ['top', [0, 235], 'low'],
      [[0, 235], [-204, 235], 'lowWest'],
      [[0, 235], [204, 235], 'lowEast'],
      ['middle', [102, -30], [0, -30]],
      [
        [102, -30],
        [204, -30],
      ],
    ],
    pins: {
      a: pull('right', [0, 275], { length: 100 }),
      b: pull('left', [102, 22], { length: 98 }),
      c: pull('down', [153, -30], { length: 98 }),
    },
    dynamite: [
      [0, -143],
      [204, -143],
    ],
  }),
  {
    jars: { top: 'fire', middle: 'ice' },
    rooms: { lowWest: 'ogre', low: 'girl', lowEast: 'slime as girl' },
    guide: ['b', 'a'],
  },
);
