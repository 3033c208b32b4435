import { board, pull } from '../../../../../cbtx/game/define/board.ts';
import { level } from '../../../../../cbtx/game/define/level.ts';

export default level(
  board({
    jars: { middle: [0, 375], right: [204, 375] },
    rooms: { lowWest: [-204, -290], low: [0, -290], east: [204, 40], west: [-204, 40] },
    pipes: [
      ['right', 'east'],
      ['middle', 'low'],
      ['east', [204, -125]],
      ['west', [0, 40]],
      [[-204, -125], 'lowWest'],
      [
        [-204, -125],
        [204, -125],
      ],
    ],
    pins: { a: pull('left', [204, 265], { length: 304 }) },
  }),
  {
    jars: { middle: 'half ice', right: 'half ice' },
    rooms: { lowWest: 'girl, pit', low: 'yeti, pit', east: 'girl, pit', west: 'yeti, pit' },
    guide: ['lowWest', 'east', 'a'],
  },
);
