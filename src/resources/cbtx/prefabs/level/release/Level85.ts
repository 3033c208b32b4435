import { board, pull } from '../../../../../cbtx/game/define/board.ts';
import { level } from '../../../../../cbtx/game/define/level.ts';

export default level(
  board({
    jars: { middle: [-102, 375], deep: [-102, -328] },
    rooms: { centre: [-102, 60], east: [102, 75], lowEast: [102, -290] },
    pipes: [
      ['deep', 'centre'],
      ['middle', [-102, 230], [102, 230], 'east'],
      ['east', 'lowEast'],
      [
        [-102, -125],
        [102, -125],
      ],
    ],
    pins: { a: pull('left', [-102, -195], { length: 100 }), b: pull('left', [-102, 275], { length: 100 }) },
    planks: [[-22, -125]],
    balloons: [[102, -75]],
  }),
  {
    jars: { middle: 'ice', deep: 'poison' },
    rooms: { centre: 'bat, lit torch', east: 'girl, pit', lowEast: 'yeti' },
    guide: ['east', 'b', 'a'],
  },
);
