import { board, pull } from '../../../../../cbtx/game/define/board.ts';
import { level } from '../../../../../cbtx/game/define/level.ts';

export default level(
  board({
    jars: { left: [-204, 375], right: [204, 375] },
    rooms: { west: [-204, 40], centre: [0, 40], lowEast: [204, -290] },
    pipes: [
      ['west', 'centre'],
      ['left', 'west'],
      ['right', 'lowEast'],
      ['centre', [0, -125]],
      [
        [0, -125],
        [204, -125],
      ],
    ],
    pins: { a: pull('left', [-204, 185]), b: pull('right', [204, 135]) },
  }),
  {
    jars: { left: 'fire', right: 'ice' },
    rooms: { west: 'slime', centre: 'bat', lowEast: 'girl, pit' },
    guide: ['lowEast', 'b', 'a'],
  },
);
