import { board, pull } from '../../../cbtx/game/define/board.ts';

export default board({
  jars: { left: [-204, 365], right: [204, 365] },
  rooms: { highWest: [-204, 30], highEast: [204, 30], lowWest: [-204, -290], lowEast: [204, -290] },
  pipes: [
    ['left', [-204, 200], 'highWest'],
    [[-204, 200], [-30, 200], [-30, -290], 'lowWest'],
    ['right', [204, 200], 'highEast'],
    [[204, 200], [30, 200], [30, -290], 'lowEast'],
  ],
  pins: {
    a: pull('left', [-204, 250]),
    b: pull('right', [204, 250]),
    c: pull('left', [-30, -130], { tail: 22 }),
    d: pull('right', [30, -130], { tail: 22 }),
    e: pull('up', [-78, 200], { length: 140 }),
    f: pull('up', [78, 200], { length: 140 }),
  },
});
