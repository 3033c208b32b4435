import { board, pull } from '../../../cbtx/game/define/board.ts';

export default board({
  jars: { west: [-204, -320], east: [204, -320], top: [0, 375] },
  rooms: { left: [-204, 200], middle: [0, -280], right: [204, 200] },
  pipes: [
    ['west', [-204, -20], 'left'],
    [[-204, -20], [0, -20], 'middle'],
    ['east', [204, -20], 'right'],
    [
      [204, -20],
      [0, -20],
    ],
    ['top', [0, -20]],
  ],
  pins: {
    a: pull('left', [-204, -160]),
    b: pull('right', [204, -160]),
    c: pull('up', [-75, -20], { length: 100 }),
    d: pull('up', [75, -20], { length: 100 }),
    e: pull('left', [0, 230], { length: 100 }),
  },
});
