import { board, pull } from '../../../../../cbtx/game/define/board.ts';
import { level } from '../../../../../cbtx/game/define/level.ts';

export default level(
  board({
    jars: { left: [-204, 375], deepRight: [204, -328] },
    rooms: { west: [-204, 40], centre: [0, 40] },
    pipes: [
      ['west', 'centre'],
      ['left', 'west'],
      ['centre', [204, 40]],
      [[204, 40], 'deepRight'],
    ],
    pins: { a: pull('left', [-204, 185]), b: pull('right', [204, -40]), c: pull('right', [204, -190]) },
  }),
  {
    jars: { left: 'fire', deepRight: 'poison' },
    rooms: { west: 'girl, pit', centre: 'golem, lit pit' },
    guide: ['c', 'b'],
  },
);
