import { board, pull } from '../../../../../cbtx/game/define/board.ts';
import { level } from '../../../../../cbtx/game/define/level.ts';

export default level(
  board({
    jars: { left: [-204, 375], right: [80, 345, 300] },
    rooms: { lowWest: [-204, -290], low: [0, -290], lowEast: [204, -290] },
    pipes: [
      ['left', [-204, 110], [204, 110], 'lowEast'],
      ['right', [0, 110], 'low'],
      ['right', [102, 10], [0, 10]],
      ['lowWest', 'low'],
    ],
    pins: {
      a: pull('left', [-204, 230]),
      b: pull('left', [0, 215], { length: 100 }),
      c: pull('right', [102, 215], { length: 100 }),
    },
    planks: [[204, -100]],
    bridges: [[102, 110]],
  }),
  {
    jars: { left: 'fire', right: 'ice' },
    rooms: { lowWest: 'girl, lit pit', low: 'yeti', lowEast: 'ogre' },
    guide: ['c', 'a'],
  },
);
