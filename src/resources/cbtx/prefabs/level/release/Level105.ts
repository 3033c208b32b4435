import { board, pull } from '../../../../../cbtx/game/define/board.ts';
import { level } from '../../../../../cbtx/game/define/level.ts';

export default level(
  board({
    jars: { left: [-204, 375], middle: [0, 375], deepRight: [204, -328] },
    rooms: { west: [-204, 40], lowWest: [-204, -290], centre: [0, 40], highEast: [204, 337] },
    pipes: [
      ['left', 'west'],
      ['west', 'lowWest'],
      ['middle', 'centre'],
      ['highEast', 'deepRight'],
      ['centre', [0, -125]],
      [
        [-204, -125],
        [0, -125],
      ],
    ],
    pins: { a: pull('left', [-204, 265]), b: pull('left', [0, 185], { length: 100 }), c: pull('right', [204, -190]) },
  }),
  {
    jars: { left: 'ice', middle: 'fire', deepRight: 'poison' },
    rooms: { west: 'girl, pit', lowWest: 'girl, pit', centre: 'slime, lit pit', highEast: 'ogre, lit pit' },
    guide: ['c', 'west', 'lowWest', 'a', 'b'],
  },
);
