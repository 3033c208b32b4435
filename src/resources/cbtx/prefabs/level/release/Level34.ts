import { board, pull } from '../../../../../cbtx/game/define/board.ts';
import { level } from '../../../../../cbtx/game/define/level.ts';

export default level(
  board({
    jars: { left: [-115, 375], deepRight: [120, -328] },
    rooms: { west: [-115, 145], lowWest: [-115, -140], east: [120, -30] },
    pipes: [
      ['left', 'west'],
      ['west', 'lowWest'],
      [[25, 210], [25, 110], [120, 110], 'east'],
      ['deepRight', 'east'],
      [[120, -185], 'lowWest'],
    ],
    pins: { a: pull('left', [-115, 278]), b: pull('right', [120, -232]) },
    ice: [[25, 180]],
  }),
  {
    jars: { left: 'ice', deepRight: 'poison' },
    rooms: { west: 'yeti, pit', lowWest: 'girl, pit', east: 'slime' },
    guide: ['lowWest', 'a', 'west'],
  },
);
