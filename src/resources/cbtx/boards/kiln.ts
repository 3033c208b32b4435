import { board, pull } from '../../../cbtx/game/define/board.ts';

export default board({
  jars: { top: [0, 375], left: [-229, 60, 130], right: [229, 60, 130] },
  rooms: { oven: [0, 60], west: [-204, -290], middle: [0, -290], east: [204, -290] },
  pipes: [
    ['top', 'oven'],
    ['left', 'oven'],
    ['right', 'oven'],
    ['left', [-229, -110], 'west'],
    ['right', [229, -110], [0, -110], 'middle'],
    [[229, -110], 'east'],
  ],
  pins: {
    a: pull('right', [0, 230]),
    b: pull('up', [-127, 60], { length: 160 }),
    c: pull('up', [127, 60], { length: 100 }),
    d: pull('left', [-229, -65]),
    e: pull('right', [229, -60]),
    f: pull('up', [125, -110], { length: 95 }),
  },
});
