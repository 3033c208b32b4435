import { board, pull, push } from '../../../../../cbtx/game/define/board.ts';
import { level } from '../../../../../cbtx/game/define/level.ts';

export default level(
  board({
    jars: { deepLeft: [-204, -328], right: [204, 375] },
    rooms: { west: [-204, 40], centre: [0, 40], lowEast: [204, -290] },
    pipes: [
      ['west', 'centre'],
      ['west', 'deepLeft'],
      ['right', 'lowEast'],
      ['centre', [204, 40]],
    ],
    pins: { a: pull('right', [204, 135]), b: push('up', [148, 40], { length: 170 }), c: pull('left', [-204, -190]) },
  }),
  {
    jars: { deepLeft: 'poison', right: 'half ice' },
    rooms: { west: 'yeti, torch', centre: 'golem, torch', lowEast: 'girl' },
    guide: ['b in', 'west', 'centre', 'c'],
  },
);
