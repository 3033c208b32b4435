import { board, pull } from '../../../../../cbtx/game/define/board.ts';
import { level } from '../../../../../cbtx/game/define/level.ts';

export default level(
  board({
    jars: { left: [-115, 375], right: [115, 375], deepLeft: [-115, -328] },
    rooms: { west: [-115, -60], east: [115, -60] },
    pipes: [
      ['left', 'west'],
      ['right', 'east'],
      ['deepLeft', 'west'],
      ['west', 'east'],
    ],
    pins: {
      a: pull('right', [115, 260]),
      b: pull('right', [115, 140]),
      c: pull('left', [-115, -215]),
      d: pull('left', [-115, 200]),
    },
    planks: [[0, -60]],
  }),
  {
    jars: { left: 'fire', right: 'ice', deepLeft: 'poison' },
    rooms: { west: 'bat, lit torch', east: 'girl, lit torch' },
    guide: ['a', 'b', 'd'],
  },
);
