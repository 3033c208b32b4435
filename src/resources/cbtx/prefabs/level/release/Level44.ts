/*
 * Joins the middle and right columns by a cross pipe at y 185 and keeps the poison column on the
 * left apart from them.
 */
import { board, pull } from '../../../../../cbtx/game/define/board.ts';
import { level } from '../../../../../cbtx/game/define/level.ts';

/**
 * Both b and c sit at y 250, before the cross pipe, so middle's ice can reach east too once b is
 * out. The guide takes d first, opening the way on to lowEast.
 */
export default level(
  board({
    jars: { deepLeft: [-204, -328], middle: [0, 375], right: [204, 375] },
    rooms: { west: [-204, 40], centre: [0, 40], low: [0, -290], east: [204, 40], lowEast: [204, -290] },
    pipes: [
      ['deepLeft', 'west'],
      ['middle', 'centre'],
      ['centre', 'low'],
      ['right', 'east'],
      ['east', 'lowEast'],
      [
        [0, 185],
        [204, 185],
      ],
    ],
    pins: {
      a: pull('left', [-204, -165]),
      b: pull('left', [0, 250], { length: 100 }),
      c: pull('right', [204, 250]),
      d: pull('right', [204, -125]),
    },
  }),
  {
    jars: { deepLeft: 'poison', middle: 'ice', right: 'ice' },
    rooms: { west: 'bat, lit pit', centre: 'golem, pit', low: 'ogre, pit', east: 'girl, pit', lowEast: 'slime' },
    guide: ['a', 'd', 'east', 'b'],
  },
);
