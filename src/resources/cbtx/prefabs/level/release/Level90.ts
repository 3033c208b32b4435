import { board, pull } from '../../../../../cbtx/game/define/board.ts';
import { level } from '../../../../../cbtx/game/define/level.ts';

export default level(
  board({
    jars: { left: [-204, 375], right: [204, 375] },
    rooms: { lowWest: [-204, -290], east: [204, -20], lowEast: [204, -290] },
    pipes: [
      ['left', 'lowWest'],
      [
        [-204, 225],
        [0, 225],
      ],
      [[0, 259], [0, -20], 'east'],
      ['right', [204, 140], [0, 140]],
      ['east', 'lowEast'],
    ],
    pins: { a: pull('left', [-204, 270]), b: pull('right', [204, 250]) },
    planks: [[0, 225]],
    stones: { ball: [0, 259] },
  }),
  {
    jars: { left: 'fire', right: 'ice' },
    rooms: { lowWest: 'ogre', east: 'girl, pit', lowEast: 'yeti' },
    guide: ['east', 'b', 'a'],
  },
);
