import { board, pull } from '../../../../../cbtx/game/define/board.ts';
import { level } from '../../../../../cbtx/game/define/level.ts';

export default level(
  board({
    jars: { left: [-204, 375], right: [204, 375] },
    rooms: { lowWest: [-204, -290], east: [204, 40], lowEast: [204, -290] },
    pipes: [
      ['right', 'east'],
      ['east', 'lowEast'],
      ['left', 'lowWest'],
      [[-204, 40], 'east'],
      [
        [0, 225],
        [0, 40],
      ],
      [
        [0, 225],
        [204, 225],
      ],
    ],
    pins: {
      a: pull('left', [-204, 265]),
      b: pull('right', [204, 265]),
      c: pull('right', [204, 185]),
      d: pull('up', [58, 40], { length: 100 }),
    },
  }),
  {
    jars: { left: 'fire', right: 'ice' },
    rooms: { lowWest: 'slime, lit torch', east: 'yeti', lowEast: 'girl, lit torch' },
    guide: ['c', 'a', 'b'],
  },
);
