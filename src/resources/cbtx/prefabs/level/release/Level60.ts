/*
 * Feeds five rooms from two jars, with one cross pipe at y 172 towards the left column and another
 * at -118 joining middle and right.
 */
import { board, pull } from '../../../../../cbtx/game/define/board.ts';
import { level } from '../../../../../cbtx/game/define/level.ts';

/**
 * Pin b, 304 long over a 204 gap, can open both jars at once. Pin a at y -15 then still stands
 * between the ice and the girl in lowWest, and c at -160 holds off lowEast until last.
 */
export default level(
  board({
    jars: { middle: [0, 375], right: [204, 375] },
    rooms: { lowWest: [-204, -290], centre: [0, 30], low: [0, -290], east: [204, 30], lowEast: [204, -290] },
    pipes: [
      [[-204, 172], 'lowWest'],
      ['middle', [0, 172]],
      [[0, 172], 'centre'],
      ['centre', [0, -118]],
      [[0, -118], 'low'],
      ['right', 'east'],
      ['east', [204, -118]],
      [[204, -118], 'lowEast'],
      [
        [-204, 172],
        [0, 172],
      ],
      [
        [0, -118],
        [204, -118],
      ],
    ],
    pins: { a: pull('left', [-204, -15]), b: pull('left', [204, 233], { length: 304 }), c: pull('right', [204, -160]) },
  }),
  {
    jars: { middle: 'ice', right: 'fire' },
    rooms: {
      lowWest: 'girl',
      centre: 'slime, torch',
      low: 'bat, torch',
      east: 'yeti, lit torch',
      lowEast: 'golem, lit torch',
    },
    guide: ['b', 'c'],
  },
);
