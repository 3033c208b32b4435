import { board, pull } from '../../../../../cbtx/game/define/board.ts';
import { level } from '../../../../../cbtx/game/define/level.ts';

export default level(
  board({
    jars: { left: [-204, 375], right: [204, 375] },
    rooms: { lowWest: [-204, -290], east: [204, 40], lowEast: [204, -290] },
    pipes: [
      ['right', 'east'],
      ['east', 'lowEast'],
      ['left', [-204, 40]],
      [[-204, -125], 'lowWest'],
      [[-204, 40], 'east'],
      [
        [0, 225],
        [204, 225],
      ],
      [
        [-204, -125],
        [0, -125],
      ],
      [
        [0, 225],
        [0, -125],
      ],
    ],
    pins: { a: pull('right', [204, 265]), b: pull('left', [-204, 135]), c: pull('up', [58, 40], { length: 100 }) },
  }),
  {
    jars: { left: 'fire', right: 'ice' },
    rooms: { lowWest: 'golem, lit pit', east: 'girl, lit pit', lowEast: 'slime' },
    guide: ['b', 'a'],
  },
);
