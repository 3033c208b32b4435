import { board, pull } from '../../../../../cbtx/game/define/board.ts';
import { level } from '../../../../../cbtx/game/define/level.ts';

export default level(
  board({
    jars: { left: [-204, 375], middle: [0, 375], right: [204, 375] },
    rooms: { lowWest: [-204, -290], centre: [0, 40] },
    pipes: [
      ['middle', 'centre'],
      ['left', 'lowWest'],
      ['centre', [0, -125]],
      ['right', [204, 225]],
      [
        [0, 225],
        [204, 225],
      ],
      [
        [-204, -125],
        [0, -125],
      ],
    ],
    pins: { a: pull('left', [204, 265], { length: 304 }), b: pull('left', [-204, -40]) },
  }),
  {
    jars: { left: 'ice', middle: 'ice', right: 'fire' },
    rooms: { lowWest: 'girl, torch', centre: 'slime, lit torch' },
    guide: ['lowWest', 'b', 'a half'],
  },
);
