import { board, pull } from '../../../../../cbtx/game/define/board.ts';
import { level } from '../../../../../cbtx/game/define/level.ts';

export default level(
  board({
    jars: { left: [-204, 375], right: [204, 375], middle: [0, 375] },
    rooms: { west: [-204, 40], east: [204, 40], lowEast: [204, -290], lowWest: [-204, -290] },
    pipes: [
      ['left', 'lowWest'],
      ['right', 'east'],
      ['east', 'lowEast'],
      ['west', [-204, -125]],
      ['middle', [0, -125]],
      [
        [-204, -125],
        [204, -125],
      ],
    ],
    pins: { a: pull('left', [-204, 185]), b: pull('right', [204, 185]), c: pull('left', [0, 90], { length: 100 }) },
  }),
  {
    jars: { left: 'fire', right: 'fire', middle: 'ice' },
    rooms: { west: 'ogre', east: 'yeti', lowEast: 'golem, pit', lowWest: 'girl, pit' },
    guide: ['lowWest', 'c', 'b', 'a'],
  },
);
