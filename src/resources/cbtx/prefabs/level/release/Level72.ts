import { board, pull } from '../../../../../cbtx/game/define/board.ts';
import { level } from '../../../../../cbtx/game/define/level.ts';

export default level(
  board({
    jars: { left: [-204, 375], deepRight: [204, -328] },
    rooms: { lowWest: [-204, -290], low: [0, -290], highEast: [204, 337] },
    pipes: [
      ['left', 'lowWest'],
      ['highEast', 'deepRight'],
      [[0, 60], 'low'],
      [
        [-204, 60],
        [0, 60],
      ],
    ],
    pins: { a: pull('right', [204, 145]), b: pull('right', [-204, -60], { length: 304 }) },
  }),
  {
    jars: { left: 'fire', deepRight: 'poison' },
    rooms: { lowWest: 'yeti', low: 'girl', highEast: 'bat, lit torch' },
    guide: ['b half', 'a'],
  },
);
