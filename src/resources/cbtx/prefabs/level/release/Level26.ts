import { board, pull } from '../../../../../cbtx/game/define/board.ts';
import { level } from '../../../../../cbtx/game/define/level.ts';

export default level(
  board({
    jars: { middle: [0, 375], deepRight: [204, -328] },
    rooms: { west: [-204, 40], centre: [0, 40] },
    pipes: [
      ['west', 'centre'],
      ['middle', 'centre'],
      ['centre', [204, 40]],
      [[204, 40], 'deepRight'],
    ],
    pins: {
      a: pull('right', [0, 185], { length: 100 }),
      b: pull('up', [148, 40], { length: 100 }),
      c: pull('right', [204, -40]),
    },
  }),
  {
    jars: { middle: 'fire', deepRight: 'poison' },
    rooms: { west: 'slime, lit pit', centre: 'girl, pit' },
    guide: ['c', 'b'],
  },
);
