import { board, pull } from '../../../../../cbtx/game/define/board.ts';
import { level } from '../../../../../cbtx/game/define/level.ts';

export default level(
  board({
    jars: { deep: [165, -328] },
    rooms: { highWest: [-190, 294], high: [80, 294], west: [-190, 10], centre: [80, 10] },
    pipes: [
      ['highWest', 'high'],
      ['high', [145, 160], 'centre'],
      ['highWest', 'west'],
      ['deep', [165, -185], [-190, -185], 'west'],
      [
        [165, -185],
        [210, -185],
        [210, 60],
      ],
      [[210, -20], 'centre'],
    ],
    pins: { a: pull('right', [165, -222]) },
    sponges: [[210, -72]],
    dynamite: [[-55, 294]],
    ice: [[210, 35]],
  }),
  {
    jars: { deep: 'poison' },
    rooms: { highWest: 'bat, lit torch', high: 'slime', west: 'girl, pit', centre: 'girl, pit' },
    guide: ['centre', 'a'],
  },
);
