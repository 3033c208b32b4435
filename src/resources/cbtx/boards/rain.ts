import { board, pull } from '../../../cbtx/game/define/board.ts';

export default board({
  jars: { sky: [0, 365, 580] },
  rooms: { west: [-204, -290], middle: [0, -290], east: [204, -290] },
  pipes: [
    ['sky', [-204, 100], 'west'],
    ['sky', 'middle'],
    ['sky', [204, 100], 'east'],
  ],
  pins: { a: pull('left', [-204, 150]), b: pull('left', [0, 30], { length: 100 }), c: pull('right', [204, -40]) },
});
