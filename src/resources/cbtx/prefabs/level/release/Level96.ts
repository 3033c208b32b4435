import { board, pull } from '../../../../../cbtx/game/define/board.ts';
import { level } from '../../../../../cbtx/game/define/level.ts';

export default level(
  board({
    jars: { deep: [80, -328] },
    rooms: { highWest: [-190, 310], high: [80, 310], centre: [80, 10] },
    pipes: [
      ['highWest', 'high'],
      ['high', [30, 160], 'centre'],
      ['deep', [80, -185], [-190, -185], 'highWest'],
      [
        [-50, 60],
        [-50, -185],
      ],
      [[-50, -20], 'centre'],
    ],
    pins: { a: pull('right', [80, -222]) },
    sponges: [[-50, -80]],
    dynamite: [[-55, 310]],
    ice: [[-50, 35]],
  }),
  {
    jars: { deep: 'poison' },
    rooms: { highWest: 'bat, lit torch', high: 'slime', centre: 'girl, pit' },
    guide: ['centre', 'a'],
  },
);
