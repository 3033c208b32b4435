import { board, pull } from '../../../cbtx/game/define/board.ts';

export default board({
  jars: { top: [0, 375], low: [0, -330] },
  rooms: { west: [-204, 60], east: [204, 60], deepWest: [-204, -290], deepEast: [204, -290] },
  pipes: [
    ['top', [0, 240], [-204, 240], 'west'],
    [[0, 240], [204, 240], 'east'],
    [
      [0, 240],
      [0, -110],
    ],
    ['low', [0, -110], [-204, -110], 'deepWest'],
    [[0, -110], [204, -110], 'deepEast'],
  ],
  pins: {
    a: pull('up', [-120, 240], { length: 100 }),
    b: pull('up', [120, 240], { length: 100 }),
    c: pull('right', [0, 60], { length: 100 }),
    d: pull('right', [0, -205], { length: 100 }),
    e: pull('up', [-72, -110], { length: 100 }),
    f: pull('up', [72, -110], { length: 100 }),
  },
});
