/*
 * Keeps the poison column apart from two ice columns, which are joined by a pipe at y 60.
 */
import { board, pull, push } from '../../../../../cbtx/game/define/board.ts';
import { level } from '../../../../../cbtx/game/define/level.ts';

/**
 * The guide names highWest, then c, the one pin between it and the poison. Pins a, b, d and e
 * belong to the ice columns and are left out of the guide.
 */
export default level(
  board({
    jars: { deepLeft: [-204, -328], middle: [0, 375], right: [204, 375] },
    rooms: { highWest: [-204, 337], low: [0, -290], lowEast: [204, -290] },
    pipes: [
      ['highWest', 'deepLeft'],
      ['middle', 'low'],
      ['right', 'lowEast'],
      [
        [0, 60],
        [204, 60],
      ],
    ],
    pins: {
      a: pull('left', [0, 185], { length: 100 }),
      b: pull('right', [204, 185]),
      c: pull('left', [-204, 145]),
      d: push('up', [102, 60], { length: 170 }),
      e: pull('right', [0, -60], { length: 100 }),
    },
  }),
  {
    jars: { deepLeft: 'poison', middle: 'ice', right: 'ice' },
    rooms: { highWest: 'bat, torch', low: 'girl, pit', lowEast: 'girl' },
    guide: ['highWest', 'c'],
  },
);
