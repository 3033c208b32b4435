import { board, pull } from '../../../cbtx/game/define/board.ts';

export default board({
  jars: { left: [-204, 365], middle: [0, 365] },
  rooms: { west: [-204, -290], centre: [0, -290], east: [204, -290] },
  pipes: [
    ['left', 'west'],
    ['middle', [0, -60], 'centre'],
    [[0, -60], [204, -60], 'east'],
  ],
  pins: {
    a: pull('right', [-204, 190], { length: 304 }),
    b: pull('left', [-204, 20]),
    c: pull('right', [0, 60], { length: 100 }),
    d: pull('up', [102, -60], { length: 100 }),
  },
});
