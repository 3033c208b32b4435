import { board, pull } from '../../../../../cbtx/game/define/board.ts';
import { level } from '../../../../../cbtx/game/define/level.ts';

export default level(
  board({
    jars: { left: [-204, 375], deepLeft: [-204, -328] },
    rooms: { west: [-204, -60], highEast: [204, 205], east: [204, -60] },
    pipes: [
      ['left', 'west'],
      [[-204, 205], 'highEast'],
      ['west', 'deepLeft'],
      ['west', 'east'],
    ],
    pins: { a: pull('left', [-204, 265]), b: pull('left', [-204, -213]) },
    sponges: [[-204, 120]],
  }),
  {
    jars: { left: 'ice', deepLeft: 'poison' },
    rooms: { west: 'girl, torch', highEast: 'yeti', east: 'slime, torch' },
    guide: ['a', 'b', 'east'],
  },
);
