import { board, pull } from '../../../cbtx/game/define/board.ts';

export default board({
  jars: { high: [-204, 330], low: [-204, -40] },
  rooms: { attic: [204, 290], middle: [204, 20], cellar: [204, -270], pit: [-204, -292] },
  pipes: [
    ['high', [0, 330], 'attic'],
    [[0, 330], [0, -40], 'middle'],
    ['low', [0, -40]],
    [[0, -40], [0, -270], 'cellar'],
    [[0, -270], 'pit'],
  ],
  pins: {
    a: pull('up', [-60, 330], { length: 100 }),
    b: pull('right', [0, 155]),
    c: pull('up', [-60, -40], { length: 100 }),
    d: pull('left', [0, -150], { length: 100 }),
    e: pull('up', [62, -40], { length: 100 }),
  },
});
