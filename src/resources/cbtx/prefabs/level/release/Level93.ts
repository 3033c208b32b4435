import { board, pull } from '../../../../../cbtx/game/define/board.ts';
import { level } from '../../../../../cbtx/game/define/level.ts';

export default level(
  board({
    jars: { top: [0, 375, 588], deep: [0, -329, 588] },
    rooms: { west: [-204, 20], centre: [0, 20], east: [204, 20] },
    pipes: [
      ['top', [-204, 200], 'west'],
      ['top', [0, 200], 'centre'],
      ['top', [204, 200], 'east'],
      ['deep', [-204, -180], 'west'],
      ['deep', [0, -180], 'centre'],
      ['deep', [204, -180], 'east'],
    ],
    pins: {
      a: pull('right', [-204, 255], { length: 304 }),
      b: pull('right', [204, 190]),
      c: pull('left', [204, -215], { length: 304 }),
      d: pull('left', [-204, -150]),
    },
  }),
  {
    jars: { top: 'fire', deep: 'poison' },
    rooms: { west: 'girl, lit pit', centre: 'yeti, torch', east: 'girl' },
    guide: ['centre', 'c'],
  },
);
