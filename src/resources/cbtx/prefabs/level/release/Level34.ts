import { board, pull } from '../../../../../cbtx/game/define/board.ts';
import { level } from '../../../../../cbtx/game/define/level.ts';

export default level(
  board({
    jars: { left: [-204, 375], middle: [0, 375], right: [204, 375] },
    rooms: { centre: [0, 40], lowEast: [204, -290], lowWest: [-204, -290] },
    pipes: [
      ['middle', 'centre'],
      ['left', 'lowWest'],
      ['right', 'lowEast'],
      [[-204, 40], 'centre'],
    ],
    pins: {
      a: pull('right', [-204, 265], { length: 304 }),
      b: pull('right', [0, 185], { length: 100 }),
      c: pull('right', [204, -40]),
    },
  }),
  {
    jars: { left: 'ice', middle: 'fire', right: 'ice' },
    rooms: { centre: 'golem, lit torch', lowEast: 'ogre, torch', lowWest: 'girl, lit torch' },
    guide: ['b', 'a', 'c'],
  },
);
