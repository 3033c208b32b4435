import { board, pull } from '../../../cbtx/game/define/board.ts';

export default board({
  jars: { top: [0, 380], side: [-204, 160] },
  rooms: { upper: [0, 110], lower: [0, -290], west: [-204, -290], ledge: [204, -100] },
  pipes: [
    ['top', [0, 110], [0, -110], 'lower'],
    ['side', [-204, -110], 'west'],
    [
      [-204, -110],
      [0, -110],
    ],
    [[0, -110], 'ledge'],
  ],
  pins: {
    a: pull('right', [0, 262]),
    b: pull('left', [-204, 20]),
    c: pull('up', [-125, -110], { length: 95 }),
    d: pull('up', [62, -110], { length: 95 }),
  },
});
