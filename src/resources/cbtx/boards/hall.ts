import { board, pull } from '../../../cbtx/game/define/board.ts';

export default board({
  jars: { top: [0, 375], side: [-204, 250] },
  rooms: { hall: [0, 20], west: [-204, -290], middle: [0, -292], east: [204, -290] },
  pipes: [
    ['top', [0, 20], 'middle'],
    ['side', [-204, 20], 'west'],
    [
      [-204, 20],
      [0, 20],
    ],
    [[0, 20], [204, 20], 'east'],
  ],
  pins: {
    a: pull('right', [0, 220]),
    b: pull('left', [-204, 130]),
    c: pull('up', [-145, 20], { length: 100 }),
    d: pull('right', [0, -130], { length: 95 }),
    e: pull('left', [-204, -90]),
  },
});
