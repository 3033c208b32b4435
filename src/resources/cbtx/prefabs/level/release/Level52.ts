import { board, pull } from '../../../../../cbtx/game/define/board.ts';
import { level } from '../../../../../cbtx/game/define/level.ts';

export default level(
  board({
    jars: { deepLeft: [-204, -328], middle: [0, 375], right: [204, 375] },
    rooms: { west: [-204, 40], highWest: [-204, 337], low: [0, -290], east: [204, 40] },
    pipes: [
      ['deepLeft', 'west'],
      ['west', 'highWest'],
      ['middle', 'low'],
      ['right', 'east'],
    ],
    pins: { a: pull('left', [-204, -165]), b: pull('left', [0, 225], { length: 100 }), c: pull('right', [204, 225]) },
  }),
  {
    jars: { deepLeft: 'poison', middle: 'fire', right: 'ice' },
    rooms: { west: 'golem, pit', highWest: 'girl, pit', low: 'ogre, pit', east: 'slime, pit' },
    guide: ['b', 'c', 'west', 'a'],
  },
);
