import { board, pull } from '../../../../../cbtx/game/define/board.ts';
import { level } from '../../../../../cbtx/game/define/level.ts';

export default level(
  board({
    jars: { left: [-204, 375], deepRight: [204, -328] },
    rooms: { west: [-204, 40], lowWest: [-204, -290], centre: [0, 40], east: [204, 40] },
    pipes: [
      ['west', 'centre'],
      ['left', 'west'],
      ['west', 'lowWest'],
      ['east', 'deepRight'],
      ['centre', [0, -125]],
      [
        [0, -125],
        [204, -125],
      ],
    ],
    pins: { a: pull('left', [-204, 265]), b: pull('down', [102, -125], { length: 100 }) },
  }),
  {
    jars: { left: 'ice', deepRight: 'poison' },
    rooms: { west: 'girl, pit', lowWest: 'slime', centre: 'girl, torch', east: 'yeti, torch' },
    guide: ['west', 'centre', 'a', 'east'],
  },
);
