import { board, pull, push } from '../../../../../cbtx/game/define/board.ts';
import { level } from '../../../../../cbtx/game/define/level.ts';

export default level(
  board({
    jars: { left: [-204, 375], deep: [0, -328] },
    rooms: { lowWest: [-204, -290], centre: [-60, -40], east: [204, -40] },
    pipes: [
      ['left', 'lowWest'],
      [[-204, 250], [-60, 250], 'centre'],
      ['deep', [0, -200], 'centre'],
      ['centre', 'east'],
    ],
    pins: { a: pull('left', [-204, 285]), b: pull('right', [0, -200]), c: push('down', [72, -40], { length: 150 }) },
    ice: [[-60, 200]],
  }),
  {
    jars: { left: 'fire', deep: 'poison' },
    rooms: { lowWest: 'slime', centre: 'ogre, lit pit', east: 'girl, lit torch' },
    guide: ['c in', 'b', 'a'],
  },
);
