import { board, pull } from '../../../../../cbtx/game/define/board.ts';
import { level } from '../../../../../cbtx/game/define/level.ts';

export default level(
  board({
    jars: { left: [-204, 160], top: [0, 375], right: [204, 160] },
    rooms: { centre: [0, 125], lowWest: [-204, -290], low: [0, -290], lowEast: [204, -290] },
    pipes: [
      ['left', [-204, -20], [204, -20], 'lowEast'],
      ['top', 'centre'],
      ['centre', 'low'],
      ['right', [140, -100], [0, -100]],
      ['lowWest', 'low'],
    ],
    pins: {
      a: pull('left', [-204, 50]),
      b: pull('left', [0, 270], { length: 100 }),
      c: pull('right', [140, 50]),
    },
    planks: [[204, -140]],
    bridges: [[140, -20]],
  }),
  {
    jars: { left: 'fire', top: 'ice', right: 'ice' },
    rooms: { centre: 'bat', lowWest: 'girl, lit pit', low: 'yeti', lowEast: 'ogre' },
    guide: ['c', 'a', 'b'],
  },
);
