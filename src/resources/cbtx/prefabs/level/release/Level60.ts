import { board, pull } from '../../../../../cbtx/game/define/board.ts';
import { level } from '../../../../../cbtx/game/define/level.ts';

export default level(
  board({
    jars: { left: [-204, 375], deep: [0, -328], right: [204, 375] },
    rooms: { west: [-204, 40], centre: [0, 40], east: [204, 40], high: [0, 337] },
    pipes: [
      ['west', 'centre'],
      ['left', 'west'],
      ['centre', 'deep'],
      ['right', 'east'],
      ['high', [0, -125]],
    ],
    pins: { a: pull('left', [-204, 185]), b: pull('right', [204, 185]), c: pull('left', [0, -190], { length: 100 }) },
  }),
  {
    jars: { left: 'fire', deep: 'poison', right: 'fire' },
    rooms: { west: 'yeti, pit', centre: 'girl', east: 'yeti, pit', high: 'golem, pit' },
    guide: ['b', 'west', 'high', 'c'],
  },
);
