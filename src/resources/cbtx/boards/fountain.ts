import { board, pull } from '../../../cbtx/game/define/board.ts';

export default board({
  jars: { deep: [0, -330], side: [-204, -330] },
  rooms: { west: [-204, 300], middle: [0, 300], east: [204, 300] },
  pipes: [
    ['deep', [0, 0], 'middle'],
    [[0, 0], [204, 0], 'east'],
    [[0, 0], [-204, 0], 'west'],
    ['side', [-204, 0]],
  ],
  pins: {
    a: pull('right', [0, -140]),
    b: pull('left', [-204, -140]),
    c: pull('down', [-100, 0], { length: 140 }),
    d: pull('right', [0, 100], { length: 100 }),
    e: pull('right', [204, 100]),
    f: pull('left', [-204, 110]),
  },
});
