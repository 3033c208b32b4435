/*
 * Carries middle's half ice down through centre and low, with a branch at y -125 across to
 * lowEast.
 */
import { board, pull } from '../../../../../cbtx/game/define/board.ts';
import { level } from '../../../../../cbtx/game/define/level.ts';

/**
 * Pin c at y -97 stands before the branch, so pulling b alone takes ice as far as centre, and c
 * then opens both low and lowEast. The guide omits d, which stands between right's ice and the
 * girl in east.
 */
export default level(
  board({
    jars: { left: [-204, 375], middle: [0, 375], right: [204, 375] },
    rooms: { lowWest: [-204, -290], centre: [0, 40], low: [0, -290], east: [204, 40], lowEast: [204, -290] },
    pipes: [
      ['left', 'lowWest'],
      ['middle', 'centre'],
      ['centre', 'low'],
      ['right', 'east'],
      [[0, -125], [204, -125], 'lowEast'],
    ],
    pins: {
      a: pull('left', [-204, -125]),
      b: pull('left', [0, 225], { length: 100 }),
      c: pull('right', [0, -97], { length: 100 }),
      d: pull('right', [204, 225]),
    },
  }),
  {
    jars: { left: 'half fire', middle: 'half ice', right: 'half ice' },
    rooms: {
      lowWest: 'bat, torch',
      centre: 'yeti, torch',
      low: 'bat, torch',
      east: 'girl, pit',
      lowEast: 'girl, lit pit',
    },
    guide: ['a', 'b', 'c'],
  },
);
