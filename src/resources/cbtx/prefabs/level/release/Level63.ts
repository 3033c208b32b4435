/*
 * Links the middle column to east at y 40, and joins all three columns again at y -125.
 */
import { board, pull } from '../../../../../cbtx/game/define/board.ts';
import { level } from '../../../../../cbtx/game/define/level.ts';

/**
 * Pin c at y -40 separates those two links, so taking it first opens the way down to low. Pin b
 * can then release middle's fire and right's ice together, with its 304 length.
 */
export default level(
  board({
    jars: { left: [-204, 375], middle: [0, 375], right: [204, 375], deepRight: [204, -328] },
    rooms: { west: [-204, 40], low: [0, -290], east: [204, 40] },
    pipes: [
      ['left', 'west'],
      ['right', 'east'],
      ['middle', 'low'],
      ['west', [-204, -125]],
      [[0, 40], 'east'],
      [[204, -125], 'deepRight'],
      [
        [-204, -125],
        [204, -125],
      ],
    ],
    pins: {
      a: pull('left', [-204, 265]),
      b: pull('left', [204, 185], { length: 304 }),
      c: pull('left', [0, -40], { length: 100 }),
      d: pull('right', [204, -190]),
    },
  }),
  {
    jars: { left: 'fire', middle: 'fire', right: 'ice', deepRight: 'poison' },
    rooms: { west: 'girl', low: 'golem', east: 'girl, pit' },
    guide: ['c', 'east', 'b'],
  },
);
