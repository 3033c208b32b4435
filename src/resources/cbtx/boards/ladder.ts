import { board, pull } from '../../../cbtx/game/define/board.ts';

export default board({
  jars: { top: [-204, 365] },
  rooms: { high: [190, 230], middle: [190, -30], low: [190, -290] },
  pipes: [
    ['top', [-204, 230], [-204, -30], [-204, -290], 'low'],
    [[-204, 230], 'high'],
    [[-204, -30], 'middle'],
  ],
  pins: {
    a: pull('left', [-204, 110]),
    b: pull('up', [-60, 230], { length: 150 }),
    c: pull('up', [-60, -30], { length: 150 }),
    d: pull('left', [-204, -150]),
    e: pull('up', [-60, -290], { length: 150 }),
  },
});
