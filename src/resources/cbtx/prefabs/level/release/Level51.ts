import { board, pull } from '../../../../../cbtx/game/define/board.ts';
import { level } from '../../../../../cbtx/game/define/level.ts';

export default level(
  board({
    jars: { left: [-204, 375], right: [204, 375] },
    rooms: { lowWest: [-204, -290], low: [0, -290], lowEast: [204, -290] },
    pipes: [
      ['left', 'lowWest'],
      ['right', 'lowEast'],
      [
        [-204, 60],
        [204, 60],
      ],
      [[0, 60], 'low'],
      [
        [-204, 190],
        [-102, 190],
        [-102, -30],
        [0, -30],
      ],
    ],
    pins: {
      a: pull('right', [204, 265]),
      b: pull('right', [-102, 130], { length: 100 }),
      c: pull('left', [-204, 125]),
    },
    sponges: [
      [0, -110],
      [204, -60],
    ],
    bridges: [[-102, 60]],
  }),
  {
    jars: { left: 'ice', right: 'fire' },
    rooms: { lowWest: 'yeti', low: 'girl', lowEast: 'ogre' },
    guide: ['b', 'a'],
  },
);
