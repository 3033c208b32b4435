import { board, pull } from '../../../../../cbtx/game/define/board.ts';
import { level } from '../../../../../cbtx/game/define/level.ts';

export default level(
  board({
    jars: { deep: [-102, -328], right: [102, 375] },
    rooms: { centre: [-102, 40], east: [102, 40] },
    pipes: [
      ['centre', 'east'],
      ['centre', 'deep'],
      ['right', 'east'],
    ],
    pins: {
      a: pull('left', [102, 265], { length: 100 }),
      b: pull('right', [102, 185]),
      c: pull('left', [-102, -190], { length: 100 }),
    },
  }),
  { jars: { deep: 'poison', right: 'ice' }, rooms: { centre: 'bat, pit', east: 'girl, lit torch' }, guide: ['a', 'b'] },
);
