import { board, pull } from '../../../../../cbtx/game/define/board.ts';
import { level } from '../../../../../cbtx/game/define/level.ts';

export default level(
  board({
    jars: { left: [-204, 375], deepLeft: [-204, -328] },
    rooms: { low: [0, -290], lowEast: [204, -290] },
    pipes: [
      ['left', 'deepLeft'],
      [[0, 60], 'low'],
      [[204, 60], 'lowEast'],
      [
        [-204, 60],
        [204, 60],
      ],
    ],
    pins: { a: pull('down', [-102, 60], { length: 100 }), b: pull('left', [204, -60], { length: 304 }) },
  }),
  { jars: { left: 'fire', deepLeft: 'poison' }, rooms: { low: 'girl', lowEast: 'bat' }, guide: ['a', 'b half'] },
);
