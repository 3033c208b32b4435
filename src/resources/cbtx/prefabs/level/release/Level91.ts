import { board, pull } from '../../../../../cbtx/game/define/board.ts';
import { level } from '../../../../../cbtx/game/define/level.ts';

export default level(
  board({
    jars: { left: [-204, 375], deepRight: [204, -328] },
    rooms: { west: [-204, 40], lowWest: [-204, -290], highEast: [204, 337], east: [204, 40], high: [0, 337] },
    pipes: [
      ['left', 'west'],
      ['west', 'lowWest'],
      ['highEast', 'east'],
      ['east', 'deepRight'],
      ['high', [0, -125]],
      [
        [0, -125],
        [204, -125],
      ],
    ],
    pins: { a: pull('right', [-204, 185], { length: 304 }), b: pull('right', [0, -40], { length: 100 }) },
  }),
  {
    jars: { left: 'ice', deepRight: 'poison' },
    rooms: { west: 'golem, pit', lowWest: 'bat, pit', highEast: 'girl', east: 'girl', high: 'golem, pit' },
    guide: ['a', 'high', 'b'],
  },
);
