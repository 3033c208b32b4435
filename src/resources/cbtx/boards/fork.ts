import { board, pull } from '../../../cbtx/game/define/board.ts';

export default board({
  jars: { top: [0, 365] },
  rooms: { left: [-204, -290], middle: [0, -290], right: [204, -290] },
  pipes: [
    ['top', [0, 130], 'middle'],
    [[0, 130], [-204, 130], 'left'],
    [[0, 130], [204, 130], 'right'],
  ],
  pins: {
    a: pull('left', [0, 220]),
    b: pull('left', [-204, -20]),
    c: pull('right', [0, -80], { length: 100 }),
    d: pull('right', [204, 20]),
  },
});
