/*
 * Crosses all three columns with one pipe at y 10, so the ice and poison sides are kept apart by
 * pins.
 */
import { board, pull, push } from '../../../../../cbtx/game/define/board.ts';
import { level } from '../../../../../cbtx/game/define/level.ts';

/**
 * The cross pipe lies between a at y 90 and d at -85, so ice can enter it before d is taken. Pin c
 * at x 102 still stands before the right column.
 */
export default level(
  board({
    jars: { left: [-204, 375], deepRight: [204, -328] },
    rooms: { lowWest: [-204, -290], high: [0, 337], highEast: [204, 337] },
    pipes: [
      ['left', 'lowWest'],
      ['highEast', 'deepRight'],
      ['high', [0, 10]],
      [
        [-204, 10],
        [204, 10],
      ],
    ],
    pins: {
      a: pull('left', [-204, 90]),
      b: push('down', [-102, 10], { length: 170 }),
      c: pull('down', [102, 10], { length: 100 }),
      d: pull('left', [-204, -85]),
      e: pull('right', [204, -125]),
    },
  }),
  {
    jars: { left: 'ice', deepRight: 'poison' },
    rooms: { lowWest: 'ogre, pit', high: 'girl, lit pit', highEast: 'girl, lit pit' },
    guide: ['a', 'd'],
  },
);
