import { board, pull } from '../../../../../cbtx/game/define/board.ts';
import { level } from '../../../../../cbtx/game/define/level.ts';

export default level(
  board({
    jars: { deepLeft: [-204, -328], right: [204, 375] },
    rooms: { west: [-204, 40], centre: [0, 40], low: [0, -290], lowEast: [204, -290] },
    pipes: [
      ['west', 'centre'],
      ['west', 'deepLeft'],
      ['centre', 'low'],
      ['right', 'lowEast'],
      ['centre', [204, 40]],
    ],
    pins: {
      a: pull('right', [204, 265]),
      b: pull('down', [148, 40], { length: 100 }),
      c: pull('right', [204, -40]),
      d: pull('left', [-204, -190]),
    },
  }),
  {
    jars: { deepLeft: 'poison', right: 'fire' },
    rooms: { west: 'slime, pit', centre: 'yeti, pit', low: 'golem', lowEast: 'girl' },
    guide: ['b', 'a'],
  },
);
