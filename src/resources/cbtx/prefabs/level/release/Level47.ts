/*
 * Arranges three separate columns, with ice above and poison below west, ice above centre and
 * poison below east.
 */
import { board, pull } from '../../../../../cbtx/game/define/board.ts';
import { level } from '../../../../../cbtx/game/define/level.ts';

/**
 * Pin a is 304 long against a 204 column gap, so one pull can open both ice jars. The guide omits
 * b, which stands between poison and west.
 */
export default level(
  board({
    jars: { left: [-204, 375], deepLeft: [-204, -328], middle: [0, 375], deepRight: [204, -328] },
    rooms: { west: [-204, 40], centre: [0, 40], east: [204, 40] },
    pipes: [
      ['left', 'west'],
      ['deepLeft', 'west'],
      ['middle', 'centre'],
      ['deepRight', 'east'],
    ],
    pins: {
      a: pull('right', [-204, 262], { length: 304 }),
      b: pull('left', [-204, -165]),
      c: pull('right', [204, -165]),
    },
  }),
  {
    jars: { left: 'ice', deepLeft: 'poison', middle: 'ice', deepRight: 'poison' },
    rooms: { west: 'girl, lit pit', centre: 'golem, torch', east: 'ogre, torch' },
    guide: ['a', 'east', 'c'],
  },
);
