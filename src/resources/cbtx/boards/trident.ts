import { board, pull } from '../../../cbtx/game/define/board.ts';

export default board({
  jars: { left: [-204, 365], top: [0, 365], right: [204, 365] },
  rooms: { west: [-204, -290], middle: [0, -290], east: [204, -290] },
  pipes: [
    ['left', [-204, 130], 'west'],
    [
      [-204, 130],
      [0, 130],
    ],
    ['top', [0, 130], [0, -30], 'middle'],
    ['right', [204, -30], 'east'],
    [
      [204, -30],
      [0, -30],
    ],
  ],
  pins: {
    a: pull('left', [-204, 215]),
    b: pull('right', [0, 215], { length: 100 }),
    c: pull('right', [204, 90]),
    d: pull('down', [-102, 130], { length: 140 }),
    e: pull('up', [102, -30], { length: 140 }),
    f: pull('left', [-204, -60]),
  },
});
