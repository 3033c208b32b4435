import { board, pull } from '../../../../../cbtx/game/define/board.ts';
import { level } from '../../../../../cbtx/game/define/level.ts';

export default level(
  board({
    jars: { left: [-204, 375], middle: [0, 375] },
    rooms: { centre: [0, 40], low: [0, -290], lowEast: [204, -290] },
    pipes: [
      ['middle', 'centre'],
      ['centre', 'low'],
      ['centre', [204, 40]],
      ['left', [-204, -125]],
      [[204, 40], 'lowEast'],
      [
        [-204, -125],
        [0, -125],
      ],
    ],
    pins: { a: pull('right', [-204, 265], { length: 304 }) },
  }),
  {
    jars: { left: 'fire', middle: 'ice' },
    rooms: { centre: 'girl, pit', low: 'golem, lit torch', lowEast: 'ogre' },
    guide: ['a half', 'centre', 'a'],
  },
);
