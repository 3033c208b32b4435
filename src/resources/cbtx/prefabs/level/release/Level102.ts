import { board, pull } from '../../../../../cbtx/game/define/board.ts';
import { level } from '../../../../../cbtx/game/define/level.ts';

export default level(
  board({
    jars: { left: [-204, 375], deep: [102, -328] },
    rooms: { west: [-204, 130], east: [204, 130], centre: [0, -35] },
    pipes: [
      ['left', 'west'],
      ['west', 'east'],
      ['deep', [102, -190], [0, -190], 'centre'],
      [[0, -190], [-204, -190], 'west'],
    ],
    pins: { a: pull('left', [-204, 275]), b: pull('right', [102, -230]) },
    sponges: [[-204, -20]],
  }),
  {
    jars: { left: 'ice', deep: 'poison' },
    rooms: { west: 'girl as ogre, lit torch', centre: 'bat, lit torch', east: 'girl, pit' },
    guide: ['east', 'a', 'b'],
  },
);
