import { board, pull } from '../../../cbtx/game/define/board.ts';

export default board({
  jars: { top: [0, 380, 160] },
  rooms: {
    highWest: [-212, 190, 160],
    highEast: [212, 190, 160],
    midWest: [-212, -50, 160],
    midEast: [212, -50, 160],
    lowWest: [-212, -290, 160],
    lowEast: [212, -290, 160],
  },
  pipes: [
    ['top', [0, 190], [0, -50], [0, -290], 'lowWest'],
    [[0, 190], 'highWest'],
    [[0, 190], 'highEast'],
    [[0, -50], 'midWest'],
    [[0, -50], 'midEast'],
    [[0, -290], 'lowEast'],
  ],
  pins: {
    a: pull('down', [-72, 190], { length: 95 }),
    b: pull('up', [72, 190], { length: 100 }),
    c: pull('right', [0, 80], { length: 95 }),
    d: pull('up', [-72, -50], { length: 100 }),
    e: pull('down', [72, -50], { length: 100 }),
    f: pull('left', [0, -180], { length: 95 }),
  },
});
