import { board, pull } from '../../../../../cbtx/game/define/board.ts';
import { level } from '../../../../../cbtx/game/define/level.ts';

export default level(
  board({
    jars: { left: [-204, 275], deepRight: [204, -328] },
    rooms: { west: [-204, -60], centre: [40, -60, 130], east: [204, -60, 150] },
    pipes: [
      ['left', 'west'],
      [
        [-70, 275],
        [-70, -60],
      ],
      ['west', 'centre'],
      ['centre', 'east'],
      ['deepRight', 'east'],
    ],
    pins: {
      a: pull('left', [-204, 140]),
      b: pull('right', [204, -215]),
      c: pull('right', [-70, 241], { length: 130 }),
    },
    stones: { ball: [-70, 275] },
  }),
  {
    jars: { left: 'ice', deepRight: 'poison' },
    rooms: { west: 'slime', centre: 'girl, pit', east: 'ogre, lit torch' },
    guide: ['c', 'b', 'a'],
  },
);
