import { board, pull, push } from '../../../../../cbtx/game/define/board.ts';
import { level } from '../../../../../cbtx/game/define/level.ts';

export default level(
  board({
    jars: { right: [204, 330] },
    rooms: { west: [-180, 20], lowWest: [-180, -290], low: [60, -290] },
    pipes: [
      ['right', [204, 195], [-180, 195], 'west'],
      [[60, 375], 'low'],
      [[60, 40], 'west'],
      ['west', 'lowWest'],
      ['lowWest', 'low'],
    ],
    pins: {
      a: pull('left', [60, 341], { length: 100 }),
      b: push('left', [60, 6], { length: 130 }),
      c: pull('right', [204, 230]),
    },
    stones: { ball: [60, 375] },
  }),
  {
    jars: { right: 'ice' },
    rooms: { west: 'girl, umbrella', lowWest: 'yeti', low: 'ogre' },
    guide: ['b in', 'a', 'c'],
  },
);
