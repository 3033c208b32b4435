import { board, pull } from '../../../cbtx/game/define/board.ts';

export default board({
  jars: { left: [-204, 375], middle: [0, 375], right: [204, 375] },
  rooms: { west: [-204, -290], centre: [0, -290], east: [204, -290] },
  pipes: [
    ['left', 'west'],
    ['middle', 'centre'],
    ['right', 'east'],
    [
      [-204, -20],
      [204, -20],
    ],
  ],
  pins: {
    a: pull('right', [-204, 200], { length: 304 }),
    b: pull('right', [204, 110]),
    c: pull('left', [-204, -100]),
    d: pull('up', [102, -20], { length: 100 }),
  },
});
