import { board, pull } from '../../../cbtx/game/define/board.ts';

export default board({
  jars: { left: [-204, 365], right: [204, 365] },
  rooms: { west: [-204, -290], middle: [0, -290], east: [204, -290] },
  pipes: [
    ['left', [-204, 110], 'west'],
    [[-204, 110], [0, 110], 'middle'],
    ['right', [204, 110], 'east'],
    [
      [204, 110],
      [0, 110],
    ],
  ],
  pins: {
    a: pull('left', [-204, 215]),
    b: pull('right', [204, 215]),
    c: pull('up', [-102, 110], { length: 150 }),
    d: pull('up', [102, 110], { length: 150 }),
    e: pull('left', [-204, -50]),
    f: pull('right', [204, -50]),
  },
});
