import { board, pull } from '../../../cbtx/game/define/board.ts';

export default board({
  jars: { left: [-204, 365], right: [204, 365] },
  rooms: { balcony: [0, 140], west: [-204, -290], middle: [0, -290], east: [204, -290] },
  pipes: [
    ['left', [-204, 140], [-204, -90], 'west'],
    [[-204, 140], 'balcony'],
    [[-204, -90], [0, -90], 'middle'],
    ['right', [204, 140], [204, -90], 'east'],
    [[204, 140], 'balcony'],
    [
      [204, -90],
      [0, -90],
    ],
  ],
  pins: {
    a: pull('left', [-204, 230]),
    b: pull('right', [204, 230]),
    c: pull('left', [-204, 30]),
    d: pull('right', [204, 30]),
    e: pull('up', [-100, -90], { length: 100 }),
    f: pull('up', [100, -90], { length: 100 }),
  },
});
