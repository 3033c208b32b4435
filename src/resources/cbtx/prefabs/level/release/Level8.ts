import { board, pull } from '../../../../../cbtx/game/define/board.ts';
import { level } from '../../../../../cbtx/game/define/level.ts';

export default level(
  board({
    jars: { deepRight: [0, -328] },
    rooms: { east: [0, 40], highEast: [0, 337] },
    pipes: [
      ['deepRight', 'east'],
      ['east', 'highEast'],
    ],
    pins: { a: pull('right', [0, -165]), b: pull('left', [0, 188]) },
  }),
  {
    jars: { deepRight: 'poison' },
    rooms: { east: 'girl, pit', highEast: 'slime, pit' },
    guide: ['a', 'highEast', 'b'],
  },
);
