import { board, pull } from '../../../../../cbtx/game/define/board.ts';
import { level } from '../../../../../cbtx/game/define/level.ts';

export default level(
  board({
    jars: { left: [-204, 375], middle: [0, 375] },
    rooms: { west: [-204, 40], lowEast: [204, -290], lowWest: [-204, -290], east: [204, 40] },
    pipes: [
      ['left', 'west'],
      ['west', 'east'],
      ['middle', [0, -125]],
      [[204, -125], 'lowEast'],
      [[-204, -125], 'lowWest'],
      [
        [-204, -125],
        [204, -125],
      ],
    ],
    pins: {
      a: pull('right', [-204, 265], { length: 304 }),
      b: pull('left', [-204, 185]),
      c: pull('up', [58, 40], { length: 100 }),
      d: pull('right', [0, -40], { length: 100 }),
    },
  }),
  {
    jars: { left: 'half ice', middle: 'half ice' },
    rooms: { west: 'girl, pit', lowEast: 'girl, pit', lowWest: 'slime', east: 'ogre, pit' },
    guide: ['c', 'd', 'west', 'lowEast', 'a'],
  },
);
