/*
 * Supplies ice from three jars and links the middle and right columns by a cross pipe at y -125.
 */
import { board, pull } from '../../../../../cbtx/game/define/board.ts';
import { level } from '../../../../../cbtx/game/define/level.ts';

/**
 * Pin a can span x -204 and 0, but c at y 90 still stands under middle. Once b is out, right's ice
 * can pass east and cross to low, so lowEast comes before b.
 */
export default level(
  board({
    jars: { left: [-204, 375], right: [204, 375], middle: [0, 375] },
    rooms: { west: [-204, 40], low: [0, -290], east: [204, 40], lowEast: [204, -290] },
    pipes: [
      ['left', 'west'],
      ['middle', 'low'],
      ['right', 'east'],
      ['east', 'lowEast'],
      [
        [0, -125],
        [204, -125],
      ],
    ],
    pins: {
      a: pull('right', [-204, 265], { length: 304 }),
      b: pull('right', [204, 185]),
      c: pull('left', [0, 90], { length: 100 }),
    },
  }),
  {
    jars: { left: 'ice', right: 'ice', middle: 'ice' },
    rooms: { west: 'slime', low: 'yeti, torch', east: 'bat, torch', lowEast: 'girl, pit' },
    guide: ['a', 'lowEast', 'b'],
  },
);
