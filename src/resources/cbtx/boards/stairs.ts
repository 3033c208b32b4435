import { board, pull } from '../../../cbtx/game/define/board.ts';

export default board({
  jars: { top: [-204, 365], side: [204, -20] },
  rooms: { high: [204, 270], middle: [0, 0], low: [-204, -290], deep: [204, -290] },
  pipes: [
    ['top', [-204, 240], [-204, 0], 'low'],
    [[-204, 240], 'high'],
    [[-204, 0], 'middle'],
    ['side', [204, -150], 'deep'],
    [[204, -150], [0, -150], 'middle'],
  ],
  pins: {
    a: pull('left', [-204, 120]),
    b: pull('up', [-60, 240], { length: 150 }),
    c: pull('up', [-145, 0], { length: 100 }),
    d: pull('right', [204, -110]),
    e: pull('down', [75, -150], { length: 100 }),
  },
});
