import { board, pull } from '../../../../../cbtx/game/define/board.ts';
import { level } from '../../../../../cbtx/game/define/level.ts';

export default level(
  board({
    jars: { deepLeft: [-204, -328], right: [204, 375] },
    rooms: { west: [-204, 40], centre: [0, 40], lowEast: [204, -290] },
    pipes: [
      ['west', 'centre'],
      ['west', 'deepLeft'],
      ['right', 'lowEast'],
      [[0, 225], 'centre'],
      [
        [0, 225],
        [204, 225],
      ],
    ],
    pins: { a: pull('left', [0, 185], { length: 100 }), b: pull('right', [204, 135]), c: pull('left', [-204, -190]) },
  }),
  {
    jars: { deepLeft: 'poison', right: 'fire' },
    rooms: { west: 'girl, torch', centre: 'ogre, torch', lowEast: 'slime' },
    guide: ['c', 'b', 'centre'],
  },
);
