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
      ['middle', [102, -70], [0, -70]],
      [
        [102, -70],
        [204, -70],
      ],
    ],
    pins: {
      a: pull('right', [0, 275], { length: 100 }),
      b: pull('right', [102, 22], { length: 84 }),
      c: pull('down', [153, -70], { length: 96 }),
    },
  }),
  {
    jars: { top: 'fire', middle: 'ice' },
    rooms: { lowWest: 'ogre', low: 'girl, lit torch', lowEast: 'girl as yeti, torch' },
    guide: ['lowEast', 'b', 'c', 'a'],
  },
);
