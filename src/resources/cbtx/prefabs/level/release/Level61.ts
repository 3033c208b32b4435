/*
 * Carries left's ice over a long pipe at y 172 to the middle and right columns; west connects to
 * the poison jar alone.
 */
import { board, pull } from '../../../../../cbtx/game/define/board.ts';
import { level } from '../../../../../cbtx/game/define/level.ts';

/**
 * Pin a alone can supply centre, low, east and lowEast, since no pin lies beyond it on the way.
 * That is why lowEast is named before a, while c is left out.
 */
export default level(
  board({
    jars: { left: [-204, 375], deepLeft: [-204, -328], middle: [0, 375] },
    rooms: { west: [-204, 30], centre: [0, 30], low: [0, -290], east: [204, 30], lowEast: [204, -290] },
    pipes: [
      ['left', [-204, 172]],
      ['west', 'deepLeft'],
      ['middle', [0, 172]],
      [[0, 172], 'centre'],
      ['centre', 'low'],
      [[204, 172], 'east'],
      ['east', 'lowEast'],
      [
        [-204, 172],
        [0, 172],
      ],
      [
        [0, 172],
        [204, 172],
      ],
    ],
    pins: { a: pull('left', [-204, 245]), b: pull('left', [-204, -170]), c: pull('left', [0, 245], { length: 100 }) },
  }),
  {
    jars: { left: 'ice', deepLeft: 'poison', middle: 'ice' },
    rooms: { west: 'bat, lit torch', centre: 'bat', low: 'ogre, torch', east: 'girl, lit pit', lowEast: 'girl, pit' },
    guide: ['b', 'lowEast', 'a'],
  },
);
