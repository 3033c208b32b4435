import { board, pull } from '../../../../../cbtx/game/define/board.ts';
import { level } from '../../../../../cbtx/game/define/level.ts';

export default level(
  board({
    jars: { middle: [0, 375], deep: [0, -328] },
    rooms: { west: [-204, -20], centre: [0, -20], east: [204, 110] },
    pipes: [
      ['middle', [0, 126], 'east'],
      ['deep', 'centre'],
      ['centre', [204, -84], 'east'],
      ['west', 'centre'],
    ],
    pins: { a: pull('right', [0, 255]), b: pull('left', [0, -226]) },
    glass: [[52, 126]],
  }),
  {
    jars: { middle: 'ice', deep: 'poison' },
    rooms: { west: 'girl, pit', centre: 'ogre, lit torch', east: 'slime' },
    guide: ['a', 'b'],
  },
);
