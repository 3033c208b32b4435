import { board, pull } from '../../../cbtx/game/define/board.ts';

export default board({
  jars: { left: [-204, 365], top: [0, 365], right: [204, 365] },
  rooms: { west: [-150, -290, 220], east: [150, -290, 220] },
  pipes: [
    ['left', [-204, 0], 'west'],
    ['top', [0, 80], [-100, 80], 'west'],
    [[0, 80], [100, 80], 'east'],
    ['right', [204, 0], 'east'],
  ],
  pins: {
    a: pull('left', [-204, 180]),
    b: pull('left', [0, 190], { length: 100 }),
    c: pull('right', [204, 180]),
    d: pull('right', [-100, -20], { length: 100 }),
    e: pull('left', [100, -90], { length: 100 }),
  },
});
