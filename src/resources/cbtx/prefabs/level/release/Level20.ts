import { board, pull } from '../../../../../cbtx/game/define/board.ts';
import { level } from '../../../../../cbtx/game/define/level.ts';

export default level(
  board({
    jars: { left: [-204, 375], middle: [0, 375] },
    rooms: { west: [-204, 40], lowWest: [-204, -290], east: [204, 40], lowEast: [204, -290] },
    pipes: [
      ['left', 'west'],
      ['west', 'lowWest'],
      ['west', 'east'],
      ['middle', [0, -125]],
      [[204, -125], 'lowEast'],
      [
        [0, -125],
        [204, -125],
      ],
    ],
    pins: {
      a: pull('left', [-204, 265]),
      b: pull('left', [0, 175], { length: 100 }),
      c: pull('up', [-56, 40], { length: 100 }),
      d: pull('down', [58, 40], { length: 100 }),
    },
  }),
  {
    jars: { left: 'ice', middle: 'fire' },
    rooms: { west: 'ogre', lowWest: 'girl, lit torch', east: 'girl', lowEast: 'slime, lit torch' },
    guide: ['b', 'a'],
  },
);
