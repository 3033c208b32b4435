import { board, pull } from '../../../cbtx/game/define/board.ts';

export default board({
  jars: { high: [204, 380], low: [204, -330] },
  rooms: { attic: [-204, 300], west: [-204, 20], middle: [40, 20], cellar: [-204, -260] },
  pipes: [
    ['high', [204, 220], [-70, 220], [-70, 300], 'attic'],
    [[204, 220], [204, 20], 'middle'],
    ['low', [204, -150], [-70, -150], [-70, -260], 'cellar'],
    [[-70, -150], [-70, 20], 'west'],
    [
      [204, -150],
      [204, 20],
    ],
  ],
  pins: {
    a: pull('up', [60, 220], { length: 150 }),
    b: pull('right', [204, 120]),
    c: pull('right', [204, -70]),
    d: pull('down', [60, -150], { length: 150 }),
    e: pull('right', [204, -220]),
  },
});
