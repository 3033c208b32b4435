import { board, pull } from '../../../cbtx/game/define/board.ts';

export default board({
  jars: { left: [-150, 365], right: [150, 365] },
  rooms: { west: [-204, -290], middle: [0, -290], east: [204, -290] },
  pipes: [
    ['left', [-150, 115], [-204, 115], 'west'],
    [[-150, 115], [0, 115], 'middle'],
    [
      [0, 115],
      [150, 115],
    ],
    ['right', [150, 115], [204, 115], 'east'],
    [
      [150, 115],
      [0, 115],
    ],
    [
      [0, 115],
      [-150, 115],
    ],
  ],
  pins: {
    a: pull('left', [-150, 240]),
    b: pull('right', [150, 240]),
    c: pull('down', [-75, 115], { length: 150 }),
    d: pull('down', [75, 115], { length: 150 }),
    e: pull('left', [-204, -70]),
    f: pull('right', [204, -70]),
  },
});
