/*
 * Links left and right jars by a low pipe at y -118, and left and middle by another at 172.
 */
import { board, pull } from '../../../../../cbtx/game/define/board.ts';
import { level } from '../../../../../cbtx/game/define/level.ts';

/**
 * Pin b at y 25 lies between the two links, so taking it first opens the way to low before a
 * releases left and middle.
 */
export default level(
  board({
    jars: { left: [-204, 375], middle: [0, 375], right: [204, 375] },
    rooms: { centre: [0, 30], low: [0, -290] },
    pipes: [
      ['left', [-204, -118], [204, -118], 'right'],
      ['middle', 'centre'],
      ['low', [0, -118]],
      [
        [-204, 172],
        [0, 172],
      ],
    ],
    pins: { a: pull('right', [-204, 245], { length: 304 }), b: pull('left', [-204, 25]), c: pull('right', [204, 100]) },
  }),
  {
    jars: { left: 'fire', middle: 'ice', right: 'ice' },
    rooms: { centre: 'girl, pit', low: 'ogre, lit pit' },
    guide: ['b', 'centre', 'a'],
  },
);
