import { board, pull } from '../../../../../cbtx/game/define/board.ts';
import { level } from '../../../../../cbtx/game/define/level.ts';

export default level(
  board({
    jars: { left: [-154, 375], deep: [110, -328] },
    rooms: { west: [-154, 60], centre: [150, 60], lowWest: [-154, -290] },
    pipes: [
      ['left', 'west'],
      [[-154, 225], [150, 225], 'centre'],
      ['west', 'lowWest'],
      ['west', 'centre'],
      ['deep', [110, -215], 'lowWest'],
    ],
    pins: { a: pull('left', [-154, 265]), b: pull('up', [10, -215], { length: 100 }) },
    dynamite: [
      [-154, -115],
      [-2, 60],
    ],
  }),
  {
    jars: { left: 'ice', deep: 'poison' },
    rooms: { west: 'bat', centre: 'girl, pit', lowWest: 'ogre, lit torch' },
    guide: ['centre', 'a', 'b'],
  },
);
