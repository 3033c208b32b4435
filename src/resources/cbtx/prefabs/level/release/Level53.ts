import { board, pull } from '../../../../../cbtx/game/define/board.ts';
import { level } from '../../../../../cbtx/game/define/level.ts';

export default level(
  board({
    jars: { deepLeft: [-204, -328], middle: [0, 375], right: [204, 375] },
    rooms: { highWest: [-204, 337], east: [204, 40], lowEast: [204, -290], west: [-204, 40] },
    pipes: [
      ['right', 'east'],
      ['east', 'lowEast'],
      ['highWest', 'deepLeft'],
      ['west', [0, 40]],
      ['middle', [0, -125]],
      [
        [0, -125],
        [204, -125],
      ],
    ],
    pins: {
      a: pull('right', [0, 265], { length: 100 }),
      b: pull('right', [204, 185]),
      c: pull('left', [0, -40], { length: 100 }),
      d: pull('left', [-204, -190]),
    },
  }),
  {
    jars: { deepLeft: 'poison', middle: 'fire', right: 'fire' },
    rooms: { highWest: 'bat, lit pit', east: 'girl', lowEast: 'ogre', west: 'yeti' },
    guide: ['a', 'c', 'd'],
  },
);
