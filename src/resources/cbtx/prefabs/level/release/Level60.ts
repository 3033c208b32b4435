import { board, pull } from '../../../../../cbtx/game/define/board.ts';
import { level } from '../../../../../cbtx/game/define/level.ts';

export default level(
  board({
    jars: { middle: [60, 375], deepRight: [204, -328] },
    rooms: { west: [-204, -60], centre: [0, -60], east: [204, -60] },
    pipes: [
      [[-204, 375], 'west'],
      ['middle', [60, 220], [-204, 220]],
      ['west', 'centre'],
      ['centre', 'east'],
      ['deepRight', 'east'],
    ],
    pins: { a: pull('left', [-204, 341]), b: pull('right', [204, -215]) },
    glass: [[-204, 130]],
    stones: { ball: [-204, 375] },
  }),
  {
    jars: { middle: 'ice', deepRight: 'poison' },
    rooms: { west: 'slime', centre: 'girl, pit', east: 'ogre, lit torch' },
    guide: ['b', 'a'],
  },
);
