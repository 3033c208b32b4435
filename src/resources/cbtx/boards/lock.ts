import { board, pull } from '../../../cbtx/game/define/board.ts';

export default board({
  jars: { left: [-204, 375], middle: [0, 375] },
  rooms: { west: [-204, -290], centre: [0, -290], east: [204, -290] },
  pipes: [
    ['left', 'west'],
    ['middle', 'centre'],
    [
      [-204, -20],
      [204, -20],
    ],
    [[204, -20], 'east'],
  ],
  pins: {
    a: pull('right', [-204, 190], { length: 150 }),
    b: pull('right', [0, 190], { length: 200, tail: 60 }),
    c: pull('up', [-102, -20], { length: 140 }),
    d: pull('right', [204, -90]),
    e: pull('left', [0, -110], { length: 100 }),
  },
});
