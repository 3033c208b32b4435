import { board, pull, push } from '../../../cbtx/game/define/board.ts';

export default board({
  jars: { top: [-150, 365, 200], side: [150, 365, 200] },
  rooms: { west: [-150, -290, 220], east: [150, -290, 220] },
  pipes: [
    ['top', 'west'],
    [
      [-150, 115],
      [150, 115],
    ],
    ['side', 'east'],
  ],
  pins: {
    a: pull('left', [-150, 220]),
    b: push('left', [-150, 40]),
    c: push('right', [150, -80]),
    d: pull('right', [150, 230]),
  },
});
