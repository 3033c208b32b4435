import { board, pull } from '../../../cbtx/game/define/board.ts';

export default board({
  jars: { left: [-204, 365], top: [0, 365] },
  rooms: { high: [204, 270], west: [-204, -290], middle: [0, -290], east: [204, -290] },
  pipes: [
    ['left', [-204, -80], 'west'],
    [[-204, -80], [0, -80], 'middle'],
    ['top', [0, -80], [204, -80], 'high'],
    [[204, -80], 'east'],
  ],
  pins: {
    a: pull('left', [-204, 150]),
    b: pull('left', [0, 90], { length: 100 }),
    c: pull('up', [-100, -80], { length: 100 }),
    d: pull('up', [100, -80], { length: 150 }),
    e: pull('right', [204, 60]),
  },
});
