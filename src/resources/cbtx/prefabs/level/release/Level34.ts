import { board, pull } from '../../../../../cbtx/game/define/board.ts';
import { level } from '../../../../../cbtx/game/define/level.ts';

export default level(
  board({
    jars: { left: [-204, 375], deepLeft: [-204, -328], right: [204, 375] },
    rooms: { west: [-204, 40], low: [0, -290], east: [204, 40], lowEast: [204, -290] },
    pipes: [
      ['left', 'west'],
      ['west', 'deepLeft'],
      ['right', 'east'],
      ['east', 'lowEast'],
      [[0, -125], 'low'],
      [
        [-204, -125],
        [204, -125],
      ],
    ],
    pins: {
      a: pull('right', [-204, 265], { length: 304 }),
      b: pull('right', [204, 185]),
      c: pull('left', [-204, -190]),
    },
  }),
  {
    jars: { left: 'ice', deepLeft: 'poison', right: 'fire' },
    rooms: { west: 'golem, torch', low: 'girl, lit torch', east: 'ogre', lowEast: 'yeti, torch' },
    guide: ['a', 'b'],
  },
);
