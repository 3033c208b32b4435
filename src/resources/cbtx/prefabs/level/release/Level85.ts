import { board, pull } from '../../../../../cbtx/game/define/board.ts';
import { level } from '../../../../../cbtx/game/define/level.ts';

export default level(
  board({
    jars: { left: [-204, 375], middle: [0, 375], right: [204, 375] },
    rooms: { west: [-204, 40], lowWest: [-204, -290], centre: [0, 40], east: [204, 40] },
    pipes: [
      ['left', 'west'],
      ['middle', 'centre'],
      ['right', 'east'],
      ['centre', [0, -125]],
      ['east', [204, -125]],
      [[-204, -125], 'lowWest'],
      [
        [-204, -125],
        [204, -125],
      ],
    ],
    pins: {
      a: pull('left', [204, 265], { length: 304 }),
      b: pull('left', [-204, 185]),
      c: pull('left', [0, 185], { length: 100 }),
    },
  }),
  {
    jars: { left: 'fire', middle: 'fire', right: 'ice' },
    rooms: { west: 'girl', lowWest: 'ogre, lit pit', centre: 'yeti', east: 'nobody' },
    guide: ['c', 'a'],
  },
);
