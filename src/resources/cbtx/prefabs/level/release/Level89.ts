import { board, pull } from '../../../../../cbtx/game/define/board.ts';
import { level } from '../../../../../cbtx/game/define/level.ts';

export default level(
  board({
    jars: { middle: [0, 375], deep: [0, -328] },
    rooms: { lowWest: [-204, -290], centre: [0, 30], east: [204, 30], lowEast: [204, -290] },
    pipes: [
      [
        [-204, 172],
        [-204, -118],
      ],
      [[-204, -118], 'lowWest'],
      ['middle', [0, 172]],
      [[0, 172], 'centre'],
      ['centre', [0, -118]],
      [[0, -118], 'deep'],
      [[204, 172], 'east'],
      ['east', [204, -118]],
      [[204, -118], 'lowEast'],
      [
        [-204, 172],
        [0, 172],
      ],
      [
        [0, 172],
        [204, 172],
      ],
      [
        [-204, -118],
        [0, -118],
      ],
      [
        [0, -118],
        [204, -118],
      ],
    ],
    pins: { a: pull('left', [0, 245], { length: 100 }), b: pull('right', [0, -195], { length: 100 }) },
  }),
  {
    jars: { middle: 'half ice', deep: 'poison' },
    rooms: { lowWest: 'ogre', centre: 'yeti', east: 'girl, pit', lowEast: 'girl, pit' },
    guide: ['east', 'lowEast', 'a'],
  },
);
