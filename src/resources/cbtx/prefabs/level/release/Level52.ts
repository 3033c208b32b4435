/*
 * Joins the left and middle columns by a pipe between west and centre, leaving the right column on
 * its own.
 */
import { board, pull } from '../../../../../cbtx/game/define/board.ts';
import { level } from '../../../../../cbtx/game/define/level.ts';

/**
 * Pin a, 304 long over a 204 gap, can release half ice and half fire together, so the guide names
 * west before it.
 */
export default level(
  board({
    jars: { left: [-204, 375], middle: [0, 375], right: [204, 375] },
    rooms: { west: [-204, 40], lowWest: [-204, -290], centre: [0, 40], lowEast: [204, -290] },
    pipes: [
      ['left', 'west'],
      ['west', 'lowWest'],
      ['middle', 'centre'],
      ['right', 'lowEast'],
      ['west', 'centre'],
    ],
    pins: { a: pull('right', [-204, 262], { length: 304 }), b: pull('right', [204, 40]) },
  }),
  {
    jars: { left: 'half ice', middle: 'half fire', right: 'half ice' },
    rooms: { west: 'girl, pit', lowWest: 'golem', centre: 'ogre, lit pit', lowEast: 'slime, pit' },
    guide: ['b', 'west', 'a'],
  },
);
