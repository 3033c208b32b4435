import { board, pull } from '../../../cbtx/game/define/board.ts';

export default board({
  jars: { left: [-150, 365, 200], right: [150, 365, 200] },
  rooms: { west: [-150, -270, 220], east: [150, -270, 220] },
  pipes: [
    ['left', 'west'],
    ['right', [150, 110], 'east'],
    [[150, 110], [0, 110], [0, -230], 'west'],
  ],
  pins: {
    a: pull('left', [-150, 60]),
    b: pull('right', [0, -40], { length: 125 }),
    c: pull('right', [150, -40], { length: 130, tail: 38 }),
    d: pull('right', [150, 210]),
  },
});
