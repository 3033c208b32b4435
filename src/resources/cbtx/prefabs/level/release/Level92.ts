import { board, pull } from '../../../../../cbtx/game/define/board.ts';
import { level } from '../../../../../cbtx/game/define/level.ts';

export default level(
  board({
    jars: { left: [-204, 375], middle: [0, 375], right: [204, 375] },
    rooms: { lowWest: [-204, -290], centre: [0, 90], lowEast: [204, -290] },
    pipes: [
      ['left', 'lowWest'],
      ['right', 'lowEast'],
      ['middle', 'centre'],
      ['centre', [0, -90]],
      [
        [-204, -90],
        [204, -90],
      ],
    ],
    pins: { a: pull('left', [-204, 265]), b: pull('right', [0, 250], { length: 100 }), c: pull('right', [204, 150]) },
    sponges: [
      [-102, -90],
      [102, -90],
    ],
  }),
  {
    jars: { left: 'ice', middle: 'fire', right: 'ice' },
    rooms: { lowWest: 'girl, torch', centre: 'bat', lowEast: 'girl as yeti, lit torch' },
    guide: ['lowWest', 'a', 'c', 'b'],
  },
);
