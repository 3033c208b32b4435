/*
 * Combines fire, poison, balloons and a stone ball on pipes that lead to an ogre and a girl.
 */
import { board, pull } from '../../../../../cbtx/game/define/board.ts';
import { level } from '../../../../../cbtx/game/define/level.ts';

/**
 * The ball at y 255 starts above pin a at 221, and the west branch at 116 lies below it. The guide
 * takes b before a.
 */
export default level(
  board({
    jars: { top: [0, 375], deepRight: [200, -328] },
    rooms: { west: [-190, -50], low: [0, -290] },
    pipes: [
      ['top', 'low'],
      [[0, 116], [-190, 116], 'west'],
      ['deepRight', [200, 0], [0, 0]],
      [[200, -232], 'low'],
    ],
    pins: { a: pull('right', [0, 221]), b: pull('up', [118, -232], { length: 100 }), c: pull('right', [200, -100]) },
    balloons: [
      [0, 82],
      [0, -158],
    ],
    stones: { ball: [0, 255] },
  }),
  {
    jars: { top: 'fire', deepRight: 'poison' },
    rooms: { west: 'ogre', low: 'girl' },
    guide: ['b', 'a'],
  },
);
