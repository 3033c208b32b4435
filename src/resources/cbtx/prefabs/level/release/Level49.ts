/*
 * Feeds the centre room from both jars through side pipes, and joins it to low by a pipe with a
 * push pin.
 */
import { board, pull, push } from '../../../../../cbtx/game/define/board.ts';
import { level } from '../../../../../cbtx/game/define/level.ts';

/**
 * 'c in' names the push pin at y -150, between centre and low, and it comes before a and b open
 * the jars.
 */
export default level(
  board({
    jars: { left: [-204, 375], right: [204, 375] },
    rooms: { lowWest: [-204, -290], centre: [0, -10], low: [0, -290] },
    pipes: [
      ['left', 'lowWest'],
      [[-204, 150], [0, 150], 'centre'],
      ['right', [204, -290], 'low'],
      [[204, 230], [0, 230], 'centre'],
      ['centre', 'low'],
    ],
    pins: {
      a: pull('left', [-204, 262]),
      b: pull('right', [204, 275]),
      c: push('left', [0, -150], { length: 100 }),
    },
  }),
  {
    jars: { left: 'ice', right: 'fire' },
    rooms: { lowWest: 'yeti', centre: 'girl, umbrella', low: 'ogre, lit pit' },
    guide: ['c in', 'a', 'b'],
  },
);
