import { board, pull } from '../../../../../cbtx/game/define/board.ts';
import { level } from '../../../../../cbtx/game/define/level.ts';

export default level(
  board({
    jars: { left: [-204, 375], middle: [0, 375], deepRight: [204, -328] },
    rooms: { west: [-204, 40], low: [0, -290], east: [204, 40], highEast: [204, 337] },
    pipes: [
      ['left', 'west'],
      ['east', 'deepRight'],
      ['middle', 'low'],
      ['west', [-204, -125]],
      ['highEast', [204, -125]],
      [
        [-204, -125],
        [0, -125],
      ],
    ],
    pins: { a: pull('left', [-204, 265]), b: pull('right', [0, -40], { length: 100 }) },
  }),
  {
    jars: { left: 'ice', middle: 'fire', deepRight: 'poison' },
    rooms: { west: 'golem, pit', low: 'girl, pit', east: 'girl, pit', highEast: 'golem, lit pit' },
    guide: ['low', 'a'],
  },
);
