import { board, pull } from '../../../cbtx/game/define/board.ts';

export default board({
  jars: { top: [0, 375] },
  rooms: { highWest: [-220, 90, 160], highEast: [220, 90, 160], lowWest: [-204, -290], lowEast: [204, -290] },
  pipes: [
    ['top', [0, 240], [-75, 240], [-75, 90], 'highWest'],
    [[-75, 90], [-75, -90], [-204, -90], 'lowWest'],
    [[0, 240], [75, 240], [75, 90], 'highEast'],
    [[75, 90], [75, -90], [204, -90], 'lowEast'],
  ],
  pins: {
    a: pull('right', [-75, 188], { length: 100 }),
    b: pull('left', [75, 130], { length: 100 }),
    c: pull('right', [-75, 30], { length: 100 }),
    d: pull('left', [75, -30], { length: 100 }),
  },
});
