/*
 * Sets out three unconnected columns, with fire from above on both sides and poison from below in
 * the middle.
 */
import { board, pull } from '../../../../../cbtx/game/define/board.ts';
import { level } from '../../../../../cbtx/game/define/level.ts';

/**
 * Poison meets b at y -165, then centre, then c at 188 before high, so the guide takes b before c
 * and names high just ahead of c. Pin e at -125 stays out, standing between east and the girl in
 * lowEast.
 */
export default level(
  board({
    jars: { left: [-204, 375], deep: [0, -328], right: [204, 375] },
    rooms: { lowWest: [-204, -290], centre: [0, 40], high: [0, 337], east: [204, 40], lowEast: [204, -290] },
    pipes: [
      ['left', 'lowWest'],
      ['deep', 'centre'],
      ['centre', 'high'],
      ['right', 'east'],
      ['east', 'lowEast'],
    ],
    pins: {
      a: pull('left', [-204, 225]),
      b: pull('right', [0, -165], { length: 100 }),
      c: pull('right', [0, 188], { length: 100 }),
      d: pull('right', [204, 225]),
      e: pull('right', [204, -125]),
    },
  }),
  {
    jars: { left: 'fire', deep: 'poison', right: 'fire' },
    rooms: {
      lowWest: 'yeti, lit torch',
      centre: 'girl, pit',
      high: 'bat, torch',
      east: 'yeti',
      lowEast: 'girl, lit pit',
    },
    guide: ['a', 'b', 'd', 'high', 'c'],
  },
);
