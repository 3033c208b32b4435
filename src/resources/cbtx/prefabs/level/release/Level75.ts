import { board, pull, push } from '../../../../../cbtx/game/define/board.ts';
import { level } from '../../../../../cbtx/game/define/level.ts';

export default level(
  board({
    jars: { deep: [0, -328] },
    rooms: { high: [0, 337], centre: [0, 40], highEast: [204, 337] },
    pipes: [
      ['high', 'centre'],
      ['centre', 'deep'],
      ['highEast', [204, -125]],
      [
        [204, -125],
        [0, -125],
      ],
    ],
    pins: { a: push('right', [0, 185]), b: pull('right', [204, 50]), c: pull('right', [0, -190], { length: 100 }) },
  }),
  {
    jars: { deep: 'poison' },
    rooms: { high: 'slime, torch', centre: 'girl, pit', highEast: 'yeti, torch' },
    guide: ['b', 'high', 'highEast', 'c'],
  },
);
