import { board, pull, push } from '../../../../../cbtx/game/define/board.ts';
import { level } from '../../../../../cbtx/game/define/level.ts';

export default level(
  board({
    jars: { left: [-204, 375], deepLeft: [-204, -328] },
    rooms: { west: [-204, -20], east: [170, 170], lowEast: [170, -150] },
    pipes: [
      ['left', 'west'],
      [[-204, 200], 'east'],
      ['east', 'lowEast'],
      ['deepLeft', 'west'],
      [
        [-204, -180],
        [-66, -180],
        [-66, 200],
      ],
    ],
    pins: {
      a: pull('left', [-204, 262]),
      b: pull('left', [-204, -222]),
      c: push('right', [-204, 135], { length: 110 }),
    },
    sponges: [[-66, 30]],
    balloons: [[10, 200]],
  }),
  {
    jars: { left: 'ice', deepLeft: 'poison' },
    rooms: { west: 'ogre, lit torch', east: 'girl, lit pit', lowEast: 'slime' },
    guide: ['c in', 'a', 'b'],
  },
);
