import { board, pull } from '../../../../../cbtx/game/define/board.ts';
import { level } from '../../../../../cbtx/game/define/level.ts';

export default level(
  board({
    jars: { deep: [0, -328], right: [204, 375] },
    rooms: { west: [-204, 40], centre: [0, 40], east: [204, 40], lowEast: [204, -290] },
    pipes: [
      ['west', 'centre'],
      ['centre', 'east'],
      ['centre', 'deep'],
      ['right', 'east'],
      ['east', 'lowEast'],
    ],
    pins: { a: pull('right', [204, 265]), b: pull('right', [0, -190], { length: 100 }) },
  }),
  {
    jars: { deep: 'poison', right: 'ice' },
    rooms: { west: 'golem, pit', centre: 'girl, pit', east: 'girl, pit', lowEast: 'slime' },
    guide: ['centre', 'east', 'a'],
  },
);
