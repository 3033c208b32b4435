/*
 * Joins three ice columns at y 172, so ice from one jar could reach all three rooms unless a pin
 * stands in the way.
 */
import { board, pull, push } from '../../../../../cbtx/game/define/board.ts';
import { level } from '../../../../../cbtx/game/define/level.ts';

/**
 * 'e in' names the push pin at x 102, on the link to the right column. It comes before a, so that
 * ice from left has lowWest and low ahead of it but not the girl in lowEast.
 */
export default level(
  board({
    jars: { left: [-204, 375], middle: [0, 375], right: [204, 375] },
    rooms: { lowWest: [-204, -290], low: [0, -290], lowEast: [204, -290] },
    pipes: [
      ['left', [-204, 172]],
      [[-204, 172], 'lowWest'],
      ['middle', [0, 172]],
      [[0, 172], 'low'],
      ['right', [204, 172]],
      [[204, 172], 'lowEast'],
      [
        [-204, 172],
        [0, 172],
      ],
      [
        [0, 172],
        [204, 172],
      ],
    ],
    pins: {
      a: pull('left', [-204, 245]),
      b: pull('left', [-204, -15]),
      c: pull('left', [0, 245], { length: 100 }),
      d: pull('right', [204, 245]),
      e: push('up', [102, 172], { length: 130 }),
    },
  }),
  {
    jars: { left: 'ice', middle: 'ice', right: 'ice' },
    rooms: { lowWest: 'bat, pit', low: 'golem, pit', lowEast: 'girl, pit' },
    guide: ['b', 'e in', 'a'],
  },
);
