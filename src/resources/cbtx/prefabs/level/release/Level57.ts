import { board, pull } from '../../../../../cbtx/game/define/board.ts';
import { level } from '../../../../../cbtx/game/define/level.ts';

export default level(
  board({
    jars: { left: [-204, 375], middle: [0, 375] },
    rooms: { low: [0, -290], lowEast: [204, -290] },
    pipes: [
      ['middle', 'low'],
      ['left', [-204, 10]],
      [[204, 10], 'lowEast'],
      [
        [-204, 10],
        [204, 10],
      ],
    ],
    pins: { a: pull('right', [-204, 240], { length: 304 }), b: pull('down', [-102, 10], { length: 100 }) },
  }),
  { jars: { left: 'ice', middle: 'fire' }, rooms: { low: 'yeti', lowEast: 'girl, lit pit' }, guide: ['a half', 'b'] },
);
