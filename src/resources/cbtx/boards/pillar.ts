import { board, pull } from '../../../cbtx/game/define/board.ts';

export default board({
  jars: { top: [-204, 400], deep: [-204, -331] },
  rooms: { upper: [-204, 169], lower: [-204, -100], east: [204, 169], lowEast: [204, -100] },
  pipes: [
    ['top', 'upper'],
    ['upper', 'lower'],
    ['lower', 'deep'],
    ['upper', 'east'],
    ['lower', 'lowEast'],
  ],
  pins: {
    a: pull('left', [-204, 304]),
    b: pull('left', [-204, 35]),
    c: pull('left', [-204, -234]),
    d: pull('up', [0, 169], { length: 140 }),
    e: pull('down', [0, -100], { length: 140 }),
  },
});
