import { board, pull } from '../../../../../cbtx/game/define/board.ts';
import { level } from '../../../../../cbtx/game/define/level.ts';

export default level(
  board({
    jars: { right: [115, 375], deepLeft: [-115, -328] },
    rooms: { west: [-115, -60], east: [115, -60] },
    pipes: [
      ['right', 'east'],
      ['deepLeft', 'west'],
      ['west', 'east'],
    ],
    pins: { a: pull('right', [115, 250]), b: pull('left', [115, 130]), c: pull('left', [-115, -215]) },
    planks: [[0, -60]],
  }),
  {
    jars: { right: 'ice', deepLeft: 'poison' },
    rooms: { west: 'bat, lit torch', east: 'girl, lit torch' },
    guide: ['a', 'b', 'c'],
  },
);
