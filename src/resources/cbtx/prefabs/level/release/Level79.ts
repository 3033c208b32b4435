import { board, pull } from '../../../../../cbtx/game/define/board.ts';
import { level } from '../../../../../cbtx/game/define/level.ts';

export default level(
  board({
    jars: { left: [-204, 375], deepRight: [204, -328] },
    rooms: { west: [-204, 40], lowWest: [-204, -290], highEast: [204, 337] },
    pipes: [
      ['left', 'west'],
      ['west', 'lowWest'],
      ['highEast', 'deepRight'],
      [
        [-204, -125],
        [204, -125],
      ],
    ],
    pins: {
      a: pull('right', [-204, 185], { length: 100 }),
      b: pull('right', [204, 50]),
      c: pull('down', [102, -125], { length: 100 }),
      d: pull('right', [204, -190]),
    },
  }),
  {
    jars: { left: 'half ice', deepRight: 'poison' },
    rooms: { west: 'girl, pit', lowWest: 'bat, torch', highEast: 'ogre, torch' },
    guide: ['b', 'west', 'a', 'highEast', 'd'],
  },
);
