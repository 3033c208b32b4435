import { board, pull } from '../../../cbtx/game/define/board.ts';

export default board({
  jars: { left: [-150, 380], right: [150, 380] },
  rooms: { first: [-150, 100], second: [-150, -290], third: [150, -290], fourth: [150, 100] },
  pipes: [
    ['left', [-150, 100], [-150, -290], [150, -290], [150, 100]],
    ['right', [150, 100]],
  ],
  pins: {
    a: pull('left', [-150, 260]),
    b: pull('right', [150, 260]),
    c: pull('left', [-150, -95]),
    d: pull('right', [150, -95]),
    e: pull('up', [0, -290], { length: 150 }),
  },
});
