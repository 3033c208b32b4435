import { board, pull } from '../../../../../cbtx/game/define/board.ts';
import { level } from '../../../../../cbtx/game/define/level.ts';

export default level(
  board({
    jars: { left: [-102, 375], deepLeft: [-102, -328], middle: [102, 375] },
    rooms: { west: [-102, 40], centre: [102, 40], low: [102, -290] },
    pipes: [
      ['left', 'west'],
      ['west', 'deepLeft'],
      ['middle', 'centre'],
      ['centre', 'low'],
      [
        [-102, -125],
        [102, -125],
      ],
    ],
    pins: {
      a: pull('left', [-102, 265]),
      b: pull('left', [-102, 185]),
      c: pull('right', [102, 185], { length: 100 }),
      d: pull('left', [-102, -190]),
    },
  }),
  {
    jars: { left: 'ice', deepLeft: 'poison', middle: 'ice' },
    rooms: { west: 'bat, torch', centre: 'girl', low: 'golem' },
    guide: ['a', 'b'],
  },
);
