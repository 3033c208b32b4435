import { board, pull } from '../../../cbtx/game/define/board.ts';

export default board({
  jars: { left: [-160, 365], right: [160, 365] },
  rooms: { west: [-204, -290], middle: [0, -290], east: [204, -290] },
  pipes: [
    ['left', [-160, 190], [0, 190], [0, -70], 'middle'],
    ['right', [160, 190], [0, 190]],
    [[0, -70], [-204, -70], 'west'],
    [[0, -70], [204, -70], 'east'],
  ],
  pins: {
    a: pull('left', [-160, 245]),
    b: pull('right', [160, 245]),
    c: pull('left', [0, 60]),
    d: pull('up', [-100, -70], { length: 95 }),
    e: pull('up', [100, -70], { length: 150 }),
  },
});
