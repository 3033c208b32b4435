import { board, pull } from '../../../../../cbtx/game/define/board.ts';
import { level } from '../../../../../cbtx/game/define/level.ts';

export default level(
  board({
    jars: { left: [-204, 375], right: [204, 375], middle: [0, 375] },
    rooms: { west: [-204, 40], low: [0, -290], east: [204, 40] },
    pipes: [
      ['left', 'west'],
      ['right', 'east'],
      ['middle', 'low'],
      ['east', [204, -125]],
      ['west', [0, 40]],
      [
        [0, -125],
        [204, -125],
      ],
    ],
    pins: {
      a: pull('right', [-204, 185], { length: 100 }),
      b: pull('right', [204, 185]),
      c: pull('right', [0, 175], { length: 100 }),
      d: pull('left', [0, -40], { length: 100 }),
    },
  }),
  {
    jars: { left: 'ice', right: 'ice', middle: 'ice' },
    rooms: { west: 'bat, torch', low: 'girl, pit', east: 'bat, torch' },
    guide: ['a', 'low', 'b'],
  },
);
