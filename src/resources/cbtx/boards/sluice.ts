import { board, pull, push } from '../../../cbtx/game/define/board.ts';

export default board({
  jars: { left: [-170, 365], right: [170, 365] },
  rooms: { west: [-170, -290, 200], east: [170, -290, 200] },
  pipes: [
    ['left', [-170, 40], 'west'],
    [[-170, 40], [170, 40], 'east'],
    ['right', [170, 40]],
  ],
  pins: {
    a: pull('left', [-170, 190]),
    b: pull('right', [170, 190]),
    c: push('down', [0, 40]),
    d: pull('left', [-170, -90]),
    e: pull('right', [170, -90]),
  },
});
