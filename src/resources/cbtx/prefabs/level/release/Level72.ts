import { board, pull } from '../../../../../cbtx/game/define/board.ts';
import { level } from '../../../../../cbtx/game/define/level.ts';

export default level(
  board({
    jars: { left: [-204, 375], deepLeft: [-204, -328], right: [204, 375] },
    rooms: { west: [-204, 40], centre: [0, 40], low: [0, -290], lowEast: [204, -290] },
    pipes: [
      ['left', 'west'],
      ['west', 'deepLeft'],
      ['centre', 'low'],
      ['right', 'lowEast'],
      [
        [-204, -125],
        [0, -125],
      ],
    ],
    pins: {
      a: pull('left', [-204, 265]),
      b: pull('left', [-204, 185]),
      c: pull('right', [204, -40]),
      d: pull('left', [-204, -190]),
    },
  }),
  {
    jars: { left: 'ice', deepLeft: 'poison', right: 'fire' },
    rooms: { west: 'yeti, torch', centre: 'girl', low: 'bat', lowEast: 'ogre' },
    guide: ['a', 'b', 'c'],
  },
);
