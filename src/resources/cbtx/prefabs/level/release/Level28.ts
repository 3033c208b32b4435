import { board, pull } from '../../../../../cbtx/game/define/board.ts';
import { level } from '../../../../../cbtx/game/define/level.ts';

export default level(
  board({
    jars: { top: [0, 375], deep: [0, -328] },
    rooms: { west: [-204, 40], centre: [0, 40], east: [204, 40] },
    pipes: [
      ['top', 'centre'],
      ['deep', [0, -150], [-204, -150], 'west'],
      [[0, -150], [204, -150], 'east'],
    ],
    pins: { a: pull('left', [0, 225]), b: pull('right', [0, -205]) },
  }),
  {
    jars: { top: 'ice', deep: 'poison' },
    rooms: { west: 'girl, pit', centre: 'slime, pit', east: 'golem, torch' },
    guide: ['east', 'b', 'a'],
  },
);
