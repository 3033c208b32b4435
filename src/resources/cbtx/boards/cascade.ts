import { board, pull } from '../../../cbtx/game/define/board.ts';

export default board({
  jars: { left: [-150, 375, 200], right: [150, 375, 200] },
  rooms: { highWest: [-150, 70], highEast: [150, 70], lowWest: [-150, -292], lowEast: [150, -292] },
  pipes: [
    ['left', [-150, 70], 'lowWest'],
    ['right', [150, 70], 'lowEast'],
  ],
  pins: {
    a: pull('left', [-150, 240]),
    b: pull('right', [150, 240]),
    c: pull('left', [-150, -115]),
    d: pull('right', [150, -115]),
  },
});
