/*
 * Joins the fire and ice columns by a cross pipe at y 172, with the poison column left separate.
 */
import { board, pull } from '../../../../../cbtx/game/define/board.ts';
import { level } from '../../../../../cbtx/game/define/level.ts';

/**
 * Pin b sits at y 245, before the cross pipe, and its 304 length can hold both jars. The guide
 * names lowEast, the girl's room, before it.
 */
export default level(
  board({
    jars: { deepLeft: [-204, -328], middle: [0, 375], right: [204, 375] },
    rooms: { west: [-204, 30], low: [0, -290], lowEast: [204, -290] },
    pipes: [
      ['west', 'deepLeft'],
      ['middle', [0, 172]],
      [[0, 172], 'low'],
      ['right', [204, 172]],
      [[204, 172], 'lowEast'],
      [
        [0, 172],
        [204, 172],
      ],
    ],
    pins: { a: pull('left', [-204, -170]), b: pull('left', [204, 245], { length: 304 }) },
  }),
  {
    jars: { deepLeft: 'poison', middle: 'half fire', right: 'half ice' },
    rooms: { west: 'bat, torch', low: 'slime, torch', lowEast: 'girl, pit' },
    guide: ['west', 'a', 'lowEast', 'b'],
  },
);
