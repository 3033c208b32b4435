import { board, pull } from '../../../../../cbtx/game/define/board.ts';
import { level } from '../../../../../cbtx/game/define/level.ts';

export default level(
  board({
    jars: { left: [-204, 375], deep: [0, -328], right: [204, 375] },
    rooms: { lowWest: [-204, -290], east: [204, 40], lowEast: [204, -290] },
    pipes: [
      ['right', 'east'],
      ['east', 'lowEast'],
      ['left', 'lowWest'],
      [[0, -125], 'deep'],
      [
        [-204, -125],
        [204, -125],
      ],
    ],
    pins: { a: pull('right', [204, 265]), b: pull('left', [-204, 135]), c: pull('right', [0, -190], { length: 100 }) },
  }),
  {
    jars: { left: 'fire', deep: 'poison', right: 'ice' },
    rooms: { lowWest: 'ogre', east: 'girl, pit', lowEast: 'girl, pit' },
    guide: ['east', 'lowEast', 'a'],
  },
);
