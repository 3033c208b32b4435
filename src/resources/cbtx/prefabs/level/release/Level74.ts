import { board, pull } from '../../../../../cbtx/game/define/board.ts';
import { level } from '../../../../../cbtx/game/define/level.ts';

export default level(
  board({
    jars: { left: [-204, 375], deep: [0, -328], right: [204, 375] },
    rooms: { lowWest: [-204, -290], high: [0, 337], lowEast: [204, -290] },
    pipes: [
      ['left', 'lowWest'],
      ['right', 'lowEast'],
      ['high', [0, 170]],
      [[0, 10], 'deep'],
      [
        [-204, 170],
        [0, 170],
      ],
      [
        [-204, 10],
        [0, 10],
      ],
    ],
    pins: {
      a: pull('left', [-204, 240]),
      b: pull('right', [-204, 90], { length: 100 }),
      c: pull('left', [204, -85], { length: 304 }),
    },
  }),
  {
    jars: { left: 'ice', deep: 'poison', right: 'fire' },
    rooms: { lowWest: 'golem, torch', high: 'girl', lowEast: 'ogre' },
    guide: ['c half', 'b', 'a'],
  },
);
