import { board, pull } from '../../../../../cbtx/game/define/board.ts';
import { level } from '../../../../../cbtx/game/define/level.ts';

export default level(
  board({
    jars: { deep: [0, -328], right: [204, 375] },
    rooms: { west: [-204, 40], high: [0, 337] },
    pipes: [
      ['west', [-204, -125]],
      ['right', [204, 225]],
      ['west', [0, 40]],
      ['high', [0, 40]],
      [[0, -125], 'deep'],
      [
        [0, 225],
        [204, 225],
      ],
      [
        [-204, -125],
        [0, -125],
      ],
    ],
    pins: {
      a: pull('right', [204, 265]),
      b: pull('down', [102, 225], { length: 100 }),
      c: pull('left', [0, -190], { length: 100 }),
    },
  }),
  {
    jars: { deep: 'poison', right: 'ice' },
    rooms: { west: 'ogre, torch', high: 'girl, lit torch' },
    guide: ['b', 'a'],
  },
);
