import { board, pull } from '../../../cbtx/game/define/board.ts';

export default board({
  jars: { high: [-204, 300], middle: [-204, 20], low: [-204, -260] },
  rooms: { attic: [204, 300], parlour: [204, 20], cellar: [204, -260] },
  pipes: [
    ['high', [0, 300], 'attic'],
    [
      [0, 300],
      [0, 20],
    ],
    ['middle', [0, 20], 'parlour'],
    [
      [0, 20],
      [0, -260],
    ],
    ['low', [0, -260], 'cellar'],
  ],
  pins: {
    a: pull('up', [-62, 300], { length: 140 }),
    b: pull('up', [-62, 20], { length: 140 }),
    c: pull('up', [-62, -260], { length: 140 }),
    d: pull('left', [0, 200], { length: 100 }),
    e: pull('left', [0, -100], { length: 100 }),
    f: pull('up', [62, 20], { length: 140 }),
  },
});
