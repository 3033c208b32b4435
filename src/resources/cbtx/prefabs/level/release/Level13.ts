import { board, pull, push } from '../../../../../cbtx/game/define/board.ts';
import { level } from '../../../../../cbtx/game/define/level.ts';

/** A bar that is in the way can also go. */
export default level(
  board({
    jars: { left: [-204, 375] },
    rooms: { low: [0, -290], east: [204, 40] },
    pipes: [
      ['left', [-204, 40]],
      [[0, 40], 'low'],
      [[-204, 40], 'east'],
    ],
    pins: {
      a: pull('right', [-204, 135], { length: 100 }),
      b: push('down', [-102, 40], { length: 170 }),
      c: pull('up', [58, 40], { length: 100 }),
    },
  }),
  { jars: { left: 'ice' }, rooms: { low: 'bat', east: 'girl' }, guide: ['b', 'a'] },
);
