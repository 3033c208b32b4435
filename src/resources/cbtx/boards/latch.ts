import { board, pull } from '../../../cbtx/game/define/board.ts';

export default board({
  jars: { left: [-150, 365, 200], right: [150, 365, 200] },
  rooms: { west: [-150, -290, 220], east: [150, -290, 220] },
  pipes: [
    ['left', [-150, -60], 'west'],
    ['right', [150, -60], 'east'],
    [
      [150, -60],
      [-150, -60],
    ],
  ],
  pins: {
    a: pull('right', [-150, 110], { length: 245 }),
    b: pull('right', [150, 110], { length: 150, tail: 70 }),
    c: pull('up', [0, -60], { length: 175 }),
    d: pull('left', [-150, -130]),
    e: pull('left', [-150, 210]),
  },
});
