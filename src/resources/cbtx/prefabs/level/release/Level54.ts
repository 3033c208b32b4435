import { board, pull } from '../../../../../cbtx/game/define/board.ts';
import { level } from '../../../../../cbtx/game/define/level.ts';

export default level(
  board({
    jars: { deepLeft: [-204, -328], deep: [0, -328], right: [204, 375] },
    rooms: { highWest: [-204, 337], high: [0, 337], lowEast: [204, -290] },
    pipes: [
      ['highWest', 'deepLeft'],
      ['high', 'deep'],
      ['right', 'lowEast'],
      [
        [-204, 190],
        [0, 190],
      ],
      [
        [0, -60],
        [204, -60],
      ],
    ],
    pins: {
      a: pull('left', [204, 250], { length: 100 }),
      b: pull('right', [204, 65]),
      c: pull('right', [-204, -160], { length: 100 }),
      d: pull('right', [0, -160], { length: 100 }),
    },
  }),
  {
    jars: { deepLeft: 'poison', deep: 'poison', right: 'fire' },
    rooms: { highWest: 'girl, torch', high: 'golem, lit torch', lowEast: 'ogre' },
    guide: ['a', 'b', 'c'],
  },
);
