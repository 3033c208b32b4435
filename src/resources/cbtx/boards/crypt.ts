import { board, pull } from '../../../cbtx/game/define/board.ts';

export default board({
  jars: { left: [-204, 380], right: [204, 380] },
  rooms: { altar: [0, 250], west: [-204, 40], east: [204, 40], lowWest: [-110, -290], lowEast: [110, -290] },
  pipes: [
    ['left', [-204, 250], 'west'],
    [[-204, 250], [0, 250], [0, -120], [-110, -120], 'lowWest'],
    ['right', [204, 250], 'east'],
    [
      [204, 250],
      [0, 250],
    ],
    [[0, -120], [110, -120], 'lowEast'],
  ],
  pins: {
    a: pull('down', [-140, 250], { length: 100 }),
    b: pull('down', [140, 250], { length: 100 }),
    c: pull('right', [0, 10], { length: 100 }),
    d: pull('left', [-204, 196]),
    e: pull('right', [204, 196]),
  },
});
