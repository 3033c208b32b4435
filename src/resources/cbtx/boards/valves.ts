import { board, pull, push } from '../../../cbtx/game/define/board.ts';

export default board({
  jars: { top: [0, 365] },
  rooms: { west: [-150, -290, 220], east: [150, -290, 220], loft: [-204, 190] },
  pipes: [
    ['top', [0, 190], [0, 60], [-150, 60], 'west'],
    [[0, 60], [150, 60], 'east'],
    [[0, 190], 'loft'],
  ],
  pins: {
    a: pull('right', [0, 245]),
    b: push('left', [-150, -20]),
    c: push('right', [150, -110]),
    d: pull('right', [0, 130]),
  },
});
