import { board, pull } from '../../../../../cbtx/game/define/board.ts';
import { level } from '../../../../../cbtx/game/define/level.ts';

export default level(
  board({
    jars: { middle: [0, 375], right: [204, 375] },
    rooms: { lowWest: [-204, -290], centre: [0, 40] },
    pipes: [
      ['middle', 'centre'],
      ['centre', [0, -125]],
      ['right', [204, -125]],
      [[-204, -125], 'lowWest'],
      [
        [-204, -125],
        [204, -125],
      ],
    ],
    pins: { a: pull('left', [204, 265], { length: 304 }) },
  }),
  {
    jars: { middle: 'half fire', right: 'ice' },
    rooms: { lowWest: 'girl, pit', centre: 'bat' },
    guide: ['lowWest', 'a half', 'a'],
  },
);
