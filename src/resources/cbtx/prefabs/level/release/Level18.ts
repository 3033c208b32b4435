import { board, pull } from '../../../../../cbtx/game/define/board.ts';
import { level } from '../../../../../cbtx/game/define/level.ts';

export default level(
  board({
    jars: { top: [0, 365] },
    rooms: { left: [-204, -290], middle: [0, -290], right: [204, -290] },
    pipes: [
      ['top', [0, 120], 'middle'],
      [[0, 120], [-204, 120], 'left'],
      [[0, 120], [204, 120], 'right'],
    ],
    pins: {
      a: pull('right', [0, 220]),
      b: pull('left', [-204, -20]),
      c: pull('right', [0, -80], { length: 100 }),
      d: pull('right', [204, 20]),
    },
  }),
  {
    jars: { top: 'ice' },
    rooms: { left: 'girl, pit', middle: 'girl, pit', right: 'yeti' },
    without: ['b', 'c'],
    guide: ['d', 'left', 'middle', 'a'],
  },
);
