/*
 * Puts ice and poison at opposite ends of two rooms joined at y 40.
 */
import { board, pull } from '../../../../../cbtx/game/define/board.ts';
import { level } from '../../../../../cbtx/game/define/level.ts';

/**
 * Room centre is named before a because ice passing west can go on to it; b, by the poison, is not
 * used.
 */
export default level(
  board({
    jars: { left: [-112, 375], deep: [112, -328] },
    rooms: { west: [-112, 40], centre: [112, 40] },
    pipes: [
      ['left', 'west'],
      ['deep', 'centre'],
      ['west', 'centre'],
    ],
    pins: { a: pull('left', [-112, 225]), b: pull('right', [112, -205]) },
  }),
  {
    jars: { left: 'ice', deep: 'poison' },
    rooms: { west: 'yeti', centre: 'girl, pit' },
    guide: ['centre', 'a'],
  },
);
