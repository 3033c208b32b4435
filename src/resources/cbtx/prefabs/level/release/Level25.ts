import { board, pull } from '../../../../../cbtx/game/define/board.ts';
import { level } from '../../../../../cbtx/game/define/level.ts';

export default level(
  board({
    jars: { top: [0, 375], deep: [0, -328] },
    rooms: { west: [-204, 20], centre: [0, 20], east: [204, 20] },
    pipes: [
      ['top', 'centre'],
      [[0, 195], [-204, 195], 'west'],
      [[0, 195], [204, 195], 'east'],
      ['deep', 'centre'],
      [[0, -155], [-204, -155], 'west'],
      [[0, -155], [204, -155], 'east'],
    ],
    pins: { a: pull('right', [0, 250]), b: pull('left', [0, -210]) },
  }),
  {
    jars: { top: 'ice', deep: 'poison' },
    rooms: { west: 'girl as yeti, pit', centre: 'bat as girl, lit pit', east: 'ogre, pit' },
    guide: ['b', 'east'],
  },
);
