import { board, pull } from '../../../../../cbtx/game/define/board.ts';
import { level } from '../../../../../cbtx/game/define/level.ts';

export default level(
  board({
    jars: { left: [-204, 355], deepRight: [204, -328] },
    rooms: { west: [-204, -130], centre: [10, -130], east: [204, 120] },
    pipes: [
      ['left', 'west'],
      ['west', 'centre'],
      [[-204, 185], 'east'],
      ['deepRight', 'east'],
      [[204, -130], 'centre'],
      [[78, 70], 'centre'],
    ],
    pins: { a: pull('left', [-204, 245]), b: pull('right', [204, -212]) },
    ice: [[78, 70]],
    balloons: [[146, -130]],
  }),
  {
    jars: { left: 'ice', deepRight: 'poison' },
    rooms: { west: 'girl, pit', centre: 'yeti', east: 'ogre, lit torch' },
    guide: ['west', 'b'],
  },
);
