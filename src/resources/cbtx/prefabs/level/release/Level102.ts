import { board, pull, push } from '../../../../../cbtx/game/define/board.ts';
import { level } from '../../../../../cbtx/game/define/level.ts';

export default level(
  board({
    jars: { deep: [0, -328], right: [204, 375] },
    rooms: { west: [-204, 40], lowEast: [204, -290] },
    pipes: [
      ['right', [204, 225]],
      ['west', [0, 40]],
      [[204, -125], 'lowEast'],
      [[0, 225], 'deep'],
      [
        [0, 225],
        [204, 225],
      ],
      [
        [0, -125],
        [204, -125],
      ],
    ],
    pins: {
      a: push('up', [102, 225], { length: 170 }),
      b: pull('right', [0, 135], { length: 100 }),
      c: pull('right', [0, -190], { length: 100 }),
    },
  }),
  {
    jars: { deep: 'poison', right: 'ice' },
    rooms: { west: 'girl, torch', lowEast: 'yeti' },
    guide: ['a', 'west', 'b'],
  },
);
