import { board, pull } from '../../../cbtx/game/define/board.ts';

export default board({
  jars: { top: [-204, 370] },
  rooms: { high: [204, 300], middle: [-204, 0], low: [204, -80], deep: [-204, -292] },
  pipes: [
    ['top', [-204, 210], [0, 210], [0, 0], [0, -220], 'deep'],
    [[0, 210], 'high'],
    [[0, 0], 'middle'],
    [[0, -220], [204, -220], 'low'],
  ],
  pins: {
    a: pull('up', [-75, 210], { length: 100 }),
    b: pull('right', [0, 120], { length: 100 }),
    c: pull('right', [0, -110], { length: 95 }),
    d: pull('up', [62, 210], { length: 100 }),
    e: pull('down', [70, -220], { length: 95 }),
  },
});
