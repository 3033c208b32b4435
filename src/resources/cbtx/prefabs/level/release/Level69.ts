import { board, pull } from '../../../../../cbtx/game/define/board.ts';
import { level } from '../../../../../cbtx/game/define/level.ts';

export default level(
  board({
    jars: { left: [-204, 375], middle: [0, 375], deep: [0, -328] },
    rooms: { west: [-204, 40], centre: [0, 40], east: [204, 40], lowEast: [204, -290] },
    pipes: [
      ['left', 'west'],
      ['centre', 'deep'],
      ['east', 'lowEast'],
      ['west', [-204, -125]],
      ['middle', [0, 225]],
      [[204, 225], 'east'],
      [
        [0, 225],
        [204, 225],
      ],
      [
        [-204, -125],
        [0, -125],
      ],
    ],
    pins: {
      a: pull('left', [-204, 265]),
      b: pull('right', [-204, 185], { length: 100 }),
      c: pull('right', [204, 185]),
      d: pull('right', [0, -190], { length: 100 }),
    },
  }),
  {
    jars: { left: 'ice', middle: 'fire', deep: 'poison' },
    rooms: { west: 'golem, pit', centre: 'girl, lit pit', east: 'slime', lowEast: 'bat' },
    guide: ['a', 'b', 'c'],
  },
);
