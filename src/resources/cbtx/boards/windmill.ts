import { board, pull } from '../../../cbtx/game/define/board.ts';

export default board({
  jars: { hub: [0, 20, 120], corner: [-212, 380, 160] },
  rooms: { north: [0, 300], east: [212, 20, 160], south: [0, -270], west: [-212, 20, 160] },
  pipes: [
    ['hub', 'north'],
    ['hub', 'east'],
    ['hub', 'south'],
    ['hub', 'west'],
    ['west', 'corner'],
  ],
  pins: {
    a: pull('right', [0, 140]),
    b: pull('down', [96, 20], { length: 100 }),
    c: pull('left', [0, -105]),
    d: pull('up', [-96, 20], { length: 100 }),
    e: pull('left', [-212, 220]),
  },
});
