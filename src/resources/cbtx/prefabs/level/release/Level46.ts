/*
 * Runs the middle fire pipe past two side connections, one towards the poison jar and one towards
 * the girl in west.
 */
import { board, pull } from '../../../../../cbtx/game/define/board.ts';
import { level } from '../../../../../cbtx/game/define/level.ts';

/**
 * The guide takes b at y 135, then c at -40. Between them the y 40 pipe leads to the poison side,
 * where d still stands; beyond c, the y -125 pipe leads to west.
 */
export default level(
  board({
    jars: { left: [-204, 375], middle: [0, 375], deepRight: [204, -328] },
    rooms: { west: [-204, 40], low: [0, -290] },
    pipes: [
      ['left', 'west'],
      ['middle', 'low'],
      ['west', [-204, -125]],
      [[204, 40], 'deepRight'],
      [
        [-204, -125],
        [0, -125],
      ],
      [
        [204, 40],
        [0, 40],
      ],
    ],
    pins: {
      a: pull('left', [-204, 265]),
      b: pull('right', [0, 135], { length: 100 }),
      c: pull('right', [0, -40], { length: 100 }),
      d: pull('right', [204, -110]),
    },
  }),
  {
    jars: { left: 'ice', middle: 'fire', deepRight: 'poison' },
    rooms: { west: 'girl', low: 'golem' },
    guide: ['b', 'c'],
  },
);
