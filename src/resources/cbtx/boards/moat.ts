import { board, pull } from '../../../cbtx/game/define/board.ts';

export default board({
  jars: { top: [0, 375] },
  rooms: { island: [0, 0], west: [-204, -292], east: [204, -292] },
  pipes: [
    ['top', [0, 200], 'island'],
    [[0, 200], [-204, 200], [-204, -150], 'west'],
    [[0, 200], [204, 200], 'east'],
    [[-204, -150], [0, -150], 'island'],
  ],
  pins: {
    a: pull('left', [0, 255]),
    b: pull('down', [-122, 200], { length: 95 }),
    c: pull('right', [204, 40]),
    d: pull('left', [-204, 60]),
    e: pull('down', [-75, -150], { length: 150 }),
  },
});
