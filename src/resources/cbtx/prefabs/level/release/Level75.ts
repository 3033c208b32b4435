import { board, pull } from '../../../../../cbtx/game/define/board.ts';
import { level } from '../../../../../cbtx/game/define/level.ts';

export default level(
  board({
    jars: { deepLeft: [-204, -328], middle: [0, 375], right: [204, 375] },
    rooms: { highWest: [-204, 337], low: [0, -290], lowEast: [204, -290] },
    pipes: [
      ['highWest', 'deepLeft'],
      ['middle', 'low'],
      ['right', 'lowEast'],
    ],
    pins: { a: pull('left', [204, 185], { length: 304 }) },
  }),
  {
    jars: { deepLeft: 'poison', middle: 'ice', right: 'ice' },
    rooms: { highWest: 'ogre, pit', low: 'girl', lowEast: 'yeti, pit' },
    guide: ['a half', 'highWest'],
  },
);
