/*
 * Lets fire cross from the left column to the middle one, while ice keeps its own pipe on the
 * right.
 */
import { board, pull } from '../../../../../cbtx/game/define/board.ts';
import { level } from '../../../../../cbtx/game/define/level.ts';

/**
 * Fire passing a at y 250 meets the branch at 190 before b at 65. Pin c, 304 long, covers x 204
 * and 0.
 */
export default level(
  board({
    jars: { left: [-204, 375], right: [204, 375] },
    rooms: { lowWest: [-204, -290], low: [0, -290], lowEast: [204, -290] },
    pipes: [
      ['left', 'lowWest'],
      ['right', 'lowEast'],
      [[0, 190], 'low'],
      [
        [-204, 190],
        [0, 190],
      ],
    ],
    pins: { a: pull('left', [-204, 250]), b: pull('left', [-204, 65]), c: pull('left', [204, -120], { length: 304 }) },
  }),
  {
    jars: { left: 'fire', right: 'ice' },
    rooms: { lowWest: 'girl, lit pit', low: 'slime, lit torch', lowEast: 'yeti, torch' },
    guide: ['a', 'c'],
  },
);
