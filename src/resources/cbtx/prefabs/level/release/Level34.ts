import { board, pull } from '../../../../../cbtx/game/define/board.ts';
import { level } from '../../../../../cbtx/game/define/level.ts';

export default level(
  board({
    jars: { left: [-204, 375], deepLeft: [-204, -328], right: [204, 375] },
    rooms: { west: [-204, 40], centre: [0, 40], lowEast: [204, -290] },
    pipes: [
      ['west', 'centre'],
      ['left', 'west'],
      ['right', 'lowEast'],
      ['centre', [0, -125]],
      [[-204, -125], 'deepLeft'],
      [
        [-204, -125],
        [0, -125],
      ],
    ],
    pins: { a: pull('left', [-204, 265]), b: pull('left', [204, 265], { length: 100 }), c: pull('left', [-204, -190]) },
  }),
  {
    jars: { left: 'fire', deepLeft: 'poison', right: 'ice' },
    rooms: { west: 'golem, lit pit', centre: 'girl, torch', lowEast: 'ogre' },
    guide: ['b', 'c'],
  },
);
