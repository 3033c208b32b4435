import { board, pull } from '../../../../../cbtx/game/define/board.ts';
import { level } from '../../../../../cbtx/game/define/level.ts';

export default level(
  board({
    jars: { left: [-204, 375], deepRight: [204, -328] },
    rooms: { west: [-204, 40], lowWest: [-204, -290], east: [204, 40], high: [0, 337] },
    pipes: [
      ['left', 'west'],
      ['west', 'lowWest'],
      ['east', 'deepRight'],
      ['west', [0, 40]],
      ['high', [0, -125]],
      [
        [0, -125],
        [204, -125],
      ],
    ],
    pins: {
      a: pull('left', [-204, 185]),
      b: pull('right', [0, 135], { length: 100 }),
      c: pull('down', [-56, 40], { length: 100 }),
    },
  }),
  {
    jars: { left: 'ice', deepRight: 'poison' },
    rooms: { west: 'bat, pit', lowWest: 'ogre', east: 'girl', high: 'yeti, lit pit' },
    guide: ['a', 'b'],
  },
);
