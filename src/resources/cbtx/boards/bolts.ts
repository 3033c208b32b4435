import { board, pull } from '../../../cbtx/game/define/board.ts';

export default board({
  jars: { left: [-150, 365, 200], right: [150, 365, 200] },
  rooms: { west: [-150, -270, 220], east: [150, -270, 220] },
  pipes: [
    ['left', 'west'],
    ['right', [150, 120], 'east'],
    [[150, 120], [0, 120], [0, -230], 'west'],
  ],
  pins: {
    a: pull('left', [-150, 60]),
    b: pull('right', [0, -40], { length: 125 }),
    c: pull('right', [150, -40], { tail: 38 }),
    d: pull('right', [150, 210]),
  },
});
