import { board, pull } from '../../../../../cbtx/game/define/board.ts';
import { level } from '../../../../../cbtx/game/define/level.ts';

export default level(
  board({
    jars: { left: [-204, 375], deep: [0, -328], right: [204, 375] },
    rooms: { centre: [0, 40], east: [204, 40], lowEast: [204, -290] },
    pipes: [
      ['centre', 'east'],
      ['right', 'east'],
      ['east', 'lowEast'],
      ['left', [-204, 40]],
      [[0, -125], 'deep'],
      [[-204, 40], 'centre'],
      [
        [0, -125],
        [204, -125],
      ],
    ],
    pins: { a: pull('left', [-204, 265]), b: pull('right', [204, 185]), c: pull('right', [0, -190], { length: 100 }) },
  }),
  {
    jars: { left: 'fire', deep: 'poison', right: 'ice' },
    rooms: { centre: 'girl, pit', east: 'yeti, pit', lowEast: 'girl' },
    guide: ['c', 'east'],
  },
);
