import { board, pull } from '../../../../../cbtx/game/define/board.ts';
import { level } from '../../../../../cbtx/game/define/level.ts';

export default level(
  board({
    jars: { middle: [0, 375], right: [204, 375] },
    rooms: { west: [-204, 40], lowWest: [-204, -290] },
    pipes: [
      ['west', 'lowWest'],
      ['right', [204, 225]],
      ['west', [0, 40]],
      ['middle', [0, 40]],
      [
        [0, 225],
        [204, 225],
      ],
    ],
    pins: { a: pull('left', [204, 265], { length: 304 }) },
  }),
  { jars: { middle: 'fire', right: 'ice' }, rooms: { west: 'girl, pit', lowWest: 'golem' }, guide: ['west', 'a half'] },
);
