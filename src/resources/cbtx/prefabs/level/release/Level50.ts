/*
 * Connects all three jars through the y 40 pipe, which runs from west by way of centre to the
 * right column.
 */
import { board, pull } from '../../../../../cbtx/game/define/board.ts';
import { level } from '../../../../../cbtx/game/define/level.ts';

/**
 * Pin c at x 148 lies on that pipe between right's ice and centre, so it must go before b. Both
 * pits are named before b; a and d stay in front of fire and poison.
 */
export default level(
  board({
    jars: { left: [-204, 375], deep: [0, -328], right: [204, 375] },
    rooms: { west: [-204, 40], centre: [0, 40], lowEast: [204, -290] },
    pipes: [
      ['west', 'centre'],
      ['left', 'west'],
      ['centre', 'deep'],
      ['right', 'lowEast'],
      ['centre', [204, 40]],
    ],
    pins: {
      a: pull('left', [-204, 265]),
      b: pull('left', [204, 265], { length: 100 }),
      c: pull('up', [148, 40], { length: 100 }),
      d: pull('right', [0, -190], { length: 100 }),
    },
  }),
  {
    jars: { left: 'fire', deep: 'poison', right: 'ice' },
    rooms: { west: 'girl, pit', centre: 'slime', lowEast: 'girl, pit' },
    guide: ['c', 'west', 'lowEast', 'b'],
  },
);
