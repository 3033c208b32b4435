import { board, pull, push } from '../../../cbtx/game/define/board.ts';

export default board({
  jars: { left: [-150, 365], right: [204, 365] },
  rooms: { west: [-150, -290, 220], east: [150, -290, 220] },
  pipes: [
    ['left', 'west'],
    ['right', [204, -60], [80, -60], 'east'],
  ],
  pins: {
    a: pull('up', [138, -60], { length: 140, tail: 44 }),
    b: push('left', [-150, 60]),
    c: pull('left', [-150, 200]),
  },
});
