import { board, pull } from '../../../cbtx/game/define/board.ts';

export default board({
  jars: { west: [-220, 20, 150], east: [220, 20, 150] },
  rooms: { north: [0, 320], south: [0, -280], low: [-220, -280, 150], high: [220, 320, 150] },
  pipes: [
    ['west', [0, 20], 'south'],
    ['east', [0, 20], 'north'],
    ['west', 'low'],
    ['east', 'high'],
  ],
  pins: {
    a: pull('up', [-80, 20], { length: 150 }),
    b: pull('down', [80, 20], { length: 150 }),
    c: pull('right', [0, 110], { length: 100 }),
    d: pull('left', [0, -90], { length: 100 }),
    e: pull('left', [-220, -110]),
    f: pull('right', [220, 150]),
  },
});
