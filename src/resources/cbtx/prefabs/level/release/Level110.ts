import { board, pull } from '../../../../../cbtx/game/define/board.ts';
import { level } from '../../../../../cbtx/game/define/level.ts';

export default level(
  board({
    jars: { left: [-204, 375], middle: [0, 375] },
    rooms: { low: [0, -290], highEast: [204, 337], lowEast: [204, -290] },
    pipes: [
      ['middle', 'low'],
      ['highEast', [204, 200]],
      ['left', [-204, -80]],
      [[204, -80], 'lowEast'],
      [
        [0, 200],
        [204, 200],
      ],
      [
        [-204, -80],
        [204, -80],
      ],
    ],
    pins: {
      a: pull('left', [-204, 255]),
      b: pull('left', [-204, 130]),
      c: pull('left', [0, 130], { length: 100 }),
      d: pull('left', [-204, -10]),
      e: pull('up', [-102, -80], { length: 100 }),
      f: pull('down', [102, -80], { length: 100 }),
    },
  }),
  {
    jars: { left: 'fire', middle: 'ice' },
    rooms: { low: 'ogre', highEast: 'girl', lowEast: 'slime, lit torch' },
    guide: ['f', 'e', 'a', 'd', 'b'],
  },
);
