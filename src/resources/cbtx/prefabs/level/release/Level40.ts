/*
 * Builds a level from three separate columns, at x -204, 0 and 204, with no pipe joining one to
 * another.
 */
import { board, pull } from '../../../../../cbtx/game/define/board.ts';
import { level } from '../../../../../cbtx/game/define/level.ts';

/**
 * Pin d at y -125 divides east (40) from lowEast (-290). The guide names d and east before c, the
 * pin between right's ice and both rooms.
 */
export default level(
  board({
    jars: { deepLeft: [-204, -328], deep: [0, -328], right: [204, 375] },
    rooms: { highWest: [-204, 337], centre: [0, 40], east: [204, 40], lowEast: [204, -290] },
    pipes: [
      ['deepLeft', 'highWest'],
      ['deep', 'centre'],
      ['right', 'east'],
      ['east', 'lowEast'],
    ],
    pins: {
      a: pull('left', [-204, 188]),
      b: pull('left', [0, -165], { length: 100 }),
      c: pull('right', [204, 225]),
      d: pull('right', [204, -125]),
    },
  }),
  {
    jars: { deepLeft: 'poison', deep: 'poison', right: 'ice' },
    rooms: { highWest: 'ogre, pit', centre: 'slime, lit pit', east: 'girl, pit', lowEast: 'yeti' },
    guide: ['b', 'd', 'highWest', 'a', 'east', 'c'],
  },
);
