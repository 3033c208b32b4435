import { board, pull } from '../../../cbtx/game/define/board.ts';

export default board({
  jars: { left: [-180, 380], right: [180, 380] },
  rooms: { first: [-180, 100], second: [-180, -290], third: [180, -290], fourth: [180, 100] },
  pipes: [
    ['left', [-180, 100], [-180, -290], [180, -290], [180, 100]],
    ['right', [180, 100]],
  ],
  pins: {
    a: pull('left', [-180, 260]),
    b: pull('right', [180, 260]),
    c: pull('left', [-180, -95]),
    d: pull('right', [180, -95]),
    e: pull('up', [0, -290], { length: 150 }),
  },
});
