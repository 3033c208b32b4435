import { board, pull } from '../../../cbtx/game/define/board.ts';

export default board({
  jars: { hub: [0, 20, 170] },
  rooms: { highWest: [-204, 290], highEast: [204, 290], lowWest: [-204, -270], lowEast: [204, -270] },
  pipes: [
    ['hub', [-204, 20], 'highWest'],
    [[-204, 20], 'lowWest'],
    ['hub', [204, 20], 'highEast'],
    [[204, 20], 'lowEast'],
  ],
  pins: {
    a: pull('left', [-204, 110]),
    b: pull('right', [204, 110]),
    c: pull('left', [-204, -80]),
    d: pull('right', [204, -80]),
  },
});
