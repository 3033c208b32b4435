import { board, pull } from '../../../../../cbtx/game/define/board.ts';
import { level } from '../../../../../cbtx/game/define/level.ts';

export default level(
  board({
    jars: { left: [-204, 375], deep: [60, -328] },
    rooms: { west: [-204, 60], centre: [100, 60], lowWest: [-204, -290] },
    pipes: [
      ['left', 'west'],
      [[-204, 225], [100, 225], 'centre'],
      ['west', 'lowWest'],
      ['west', 'centre'],
      ['deep', [60, -215], 'lowWest'],
    ],
    pins: { a: pull('left', [-204, 265]), b: pull('up', [-40, -215], { length: 100 }) },
    dynamite: [
      [-204, -115],
      [-52, 60],
    ],
  }),
  {
    jars: { left: 'ice', deep: 'poison' },
    rooms: { west: 'bat', centre: 'girl, pit', lowWest: 'ogre, lit torch' },
    guide: ['centre', 'a', 'b'],
  },
);
