/*
 * Gives fire its own column on the left and joins the two ice columns by a cross pipe at y 172.
 */
import { board, pull } from '../../../../../cbtx/game/define/board.ts';
import { level } from '../../../../../cbtx/game/define/level.ts';

/**
 * Pin b is 304 long, enough to cover x 204 and 0, so one pull can open both ice jars. Low is named
 * before it; centre's pit is already lit.
 */
export default level(
  board({
    jars: { left: [-204, 375], middle: [0, 375], right: [204, 375] },
    rooms: { lowWest: [-204, -290], centre: [0, 30], low: [0, -290], lowEast: [204, -290] },
    pipes: [
      ['left', 'lowWest'],
      ['middle', [0, 172]],
      [[0, 172], 'centre'],
      ['centre', 'low'],
      ['right', [204, 172]],
      [[204, 172], 'lowEast'],
      [
        [0, 172],
        [204, 172],
      ],
    ],
    pins: { a: pull('left', [-204, 60]), b: pull('left', [204, 245], { length: 304 }) },
  }),
  {
    jars: { left: 'fire', middle: 'ice', right: 'ice' },
    rooms: { lowWest: 'ogre', centre: 'girl, lit pit', low: 'girl, pit', lowEast: 'slime, torch' },
    guide: ['a', 'low', 'b'],
  },
);
