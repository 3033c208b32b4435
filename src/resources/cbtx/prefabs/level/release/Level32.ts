import { board, pull, push } from '../../../../../cbtx/game/define/board.ts';
import { level } from '../../../../../cbtx/game/define/level.ts';

export default level(
  board({
    jars: { deep: [0, -328] },
    rooms: { high: [0, 337], centre: [0, 40] },
    pipes: [
      ['high', 'centre'],
      ['centre', 'deep'],
    ],
    pins: { a: push('right', [0, 185]), b: pull('right', [0, -190], { length: 100 }) },
  }),
  { jars: { deep: 'poison' }, rooms: { high: 'girl, lit pit', centre: 'bat, pit' }, guide: ['a in', 'b', 'centre'] },
);
