import { board, pull } from '../../../cbtx/game/define/board.ts';

export default board({
  jars: { top: [204, 365], low: [0, -330] },
  rooms: { west: [-204, -250], middle: [0, -20], east: [204, -20] },
  pipes: [
    ['top', [204, 190], 'east'],
    [[204, 190], [0, 190], 'middle'],
    [[0, 190], [-204, 190], 'west'],
    ['middle', 'low'],
  ],
  pins: {
    a: pull('right', [204, 250]),
    b: pull('up', [82, 190], { length: 150 }),
    c: pull('up', [-100, 190], { length: 150 }),
    d: pull('left', [-204, 40]),
    e: pull('right', [0, -190]),
  },
});
