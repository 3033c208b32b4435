import { board, pull } from '../../../../../cbtx/game/define/board.ts';
import { level } from '../../../../../cbtx/game/define/level.ts';

export default level(
  board({
    jars: { left: [-204, 375], deepLeft: [-204, -328], right: [204, 375] },
    rooms: { centre: [0, 40], low: [0, -290], lowEast: [204, -290] },
    pipes: [
      ['centre', 'low'],
      ['left', 'deepLeft'],
      ['right', 'lowEast'],
      ['centre', [204, 40]],
      [[-204, 40], 'centre'],
    ],
    pins: {
      a: pull('left', [-204, 265]),
      b: pull('right', [204, 265]),
      c: pull('down', [-146, 40], { length: 100 }),
      d: pull('up', [148, 40], { length: 100 }),
      e: pull('left', [-204, -40]),
    },
  }),
  {
    jars: { left: 'fire', deepLeft: 'poison', right: 'ice' },
    rooms: { centre: 'yeti, pit', low: 'girl', lowEast: 'bat' },
    guide: ['b', 'c', 'e', 'centre'],
  },
);
