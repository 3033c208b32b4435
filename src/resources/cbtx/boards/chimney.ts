import { board, pull } from '../../../cbtx/game/define/board.ts';

export default board({
  jars: { deep: [0, -330], left: [-204, 365] },
  rooms: { west: [-204, -30], top: [0, 300], east: [204, 160] },
  pipes: [
    ['deep', [0, -200], [0, 60], 'top'],
    [[0, -200], [204, -200], 'east'],
    [[0, 60], 'west'],
    ['west', 'left'],
  ],
  pins: {
    a: pull('left', [0, -150]),
    b: pull('left', [-204, 200]),
    c: pull('left', [0, 140], { length: 100 }),
    d: pull('up', [100, -200], { length: 95 }),
  },
});
