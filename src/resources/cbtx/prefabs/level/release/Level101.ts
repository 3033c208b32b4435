import { board, pull } from '../../../../../cbtx/game/define/board.ts';
import { level } from '../../../../../cbtx/game/define/level.ts';

export default level(
  board({
    jars: { left: [-204, 375], middle: [0, 375], right: [204, 375] },
    rooms: { west: [-204, 40], lowWest: [-204, -290], centre: [0, 40], low: [0, -290], east: [204, 40] },
    pipes: [
      ['left', 'west'],
      ['middle', 'centre'],
      ['centre', 'low'],
      ['right', 'east'],
      ['east', [204, -125]],
      [[-204, -125], 'lowWest'],
      [
        [-204, -125],
        [204, -125],
      ],
    ],
    pins: { a: pull('left', [204, 265], { length: 304 }), b: pull('left', [-204, 185]) },
  }),
  {
    jars: { left: 'fire', middle: 'ice', right: 'ice' },
    rooms: { west: 'yeti', lowWest: 'girl, pit', centre: 'girl, pit', low: 'ogre, pit', east: 'girl, lit pit' },
    guide: ['b', 'lowWest', 'centre', 'a'],
  },
);
