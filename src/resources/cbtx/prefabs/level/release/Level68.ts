/*
 * Branches middle's ice at y 60 towards lowEast, above a long pin shared by the left and middle
 * columns.
 */
import { board, pull } from '../../../../../cbtx/game/define/board.ts';
import { level } from '../../../../../cbtx/game/define/level.ts';

/**
 * Ice passing a stops at c, y -60, so removing b next sends it along the branch. Low is named
 * before c, whose 304 length can open both columns.
 */
export default level(
  board({
    jars: { left: [-204, 375], middle: [0, 375] },
    rooms: { lowWest: [-204, -290], low: [0, -290], lowEast: [204, -290] },
    pipes: [
      ['left', 'lowWest'],
      ['middle', 'low'],
      [[204, 60], 'lowEast'],
      [
        [0, 60],
        [204, 60],
      ],
    ],
    pins: {
      a: pull('right', [0, 185], { length: 100 }),
      b: pull('up', [102, 60], { length: 100 }),
      c: pull('right', [-204, -60], { length: 304 }),
    },
  }),
  {
    jars: { left: 'half ice', middle: 'half ice' },
    rooms: { lowWest: 'golem, torch', low: 'girl, pit', lowEast: 'bat, torch' },
    guide: ['a', 'b', 'low', 'c'],
  },
);
