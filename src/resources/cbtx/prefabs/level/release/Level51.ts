import { board, pull, push } from '../../../../../cbtx/game/define/board.ts';
import { level } from '../../../../../cbtx/game/define/level.ts';

export default level(
  board({
    jars: { left: [-204, 375], deepLeft: [-204, -328] },
    rooms: { lowWest: [-204, -30], centre: [100, 170], lowEast: [100, -150] },
    pipes: [
      ['left', 'lowWest'],
      [[-204, 200], 'centre'],
      ['centre', 'lowEast'],
      ['deepLeft', 'lowWest'],
    ],
    pins: { a: pull('left', [-204, 262]), b: pull('left', [-204, -200]), c: push('left', [-204, 130], { length: 70 }) },
    balloons: [[-80, 200]],
  }),
  {
    jars: { left: 'ice', deepLeft: 'poison' },
    rooms: { lowWest: 'ogre, lit torch', centre: 'girl, lit pit', lowEast: 'slime' },
    guide: ['c in', 'a', 'b'],
  },
);
