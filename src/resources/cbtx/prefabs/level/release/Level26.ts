import { board, pull, push } from '../../../../../cbtx/game/define/board.ts';
import { level } from '../../../../../cbtx/game/define/level.ts';

export default level(
  board({
    jars: { middle: [0, 375], right: [204, 375] },
    rooms: { west: [-204, 80], low: [0, -290], lowEast: [204, -290] },
    pipes: [
      ['middle', 'low'],
      ['right', 'lowEast'],
      ['west', [0, 80]],
      [
        [0, -40],
        [204, -40],
      ],
    ],
    pins: {
      a: pull('left', [0, 230]),
      b: pull('right', [204, 250]),
      c: push('up', [-70, 80], { length: 150 }),
    },
    corn: [[0, -120]],
    stones: { ball: [0, 264] },
  }),
  {
    jars: { middle: 'ice', right: 'fire' },
    rooms: { west: 'girl', low: 'ogre', lowEast: 'slime' },
    guide: ['c in', 'a'],
  },
);
