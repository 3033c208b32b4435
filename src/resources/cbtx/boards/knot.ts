import { board, pull, push } from '../../../cbtx/game/define/board.ts';

export default board({
  jars: { left: [-170, 365], right: [170, 365] },
  rooms: { west: [-170, -290, 200], east: [170, -290, 200] },
  pipes: [
    ['left', [-170, -60], 'west'],
    [[-170, -60], [170, -60], 'east'],
    ['right', [170, -60]],
  ],
  pins: {
    a: pull('right', [-170, 228], { length: 190, tail: 44 }),
    b: pull('right', [170, 120]),
    c: push('down', [0, -60]),
    d: pull('left', [-170, -120]),
  },
});
