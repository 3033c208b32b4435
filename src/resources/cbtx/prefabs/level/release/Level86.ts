import { board, pull, push } from '../../../../../cbtx/game/define/board.ts';
import { level } from '../../../../../cbtx/game/define/level.ts';

export default level(
  board({
    jars: { middle: [0, 375], right: [204, 375] },
    rooms: { lowWest: [-204, -290], low: [0, -290] },
    pipes: [
      ['middle', 'low'],
      ['right', [204, 10]],
      [[-204, 10], 'lowWest'],
      [
        [-204, 10],
        [204, 10],
      ],
    ],
    pins: { a: pull('left', [204, 240], { length: 304 }), b: push('left', [0, -85]) },
  }),
  {
    jars: { middle: 'half ice', right: 'fire' },
    rooms: { lowWest: 'slime, lit torch', low: 'girl' },
    guide: ['b in', 'a half'],
  },
);
