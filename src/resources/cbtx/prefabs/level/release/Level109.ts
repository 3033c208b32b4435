import { board, pull, push } from '../../../../../cbtx/game/define/board.ts';
import { level } from '../../../../../cbtx/game/define/level.ts';

export default level(
  board({
    jars: { left: [-204, 375] },
    rooms: { centre: [0, -20], lowEast: [204, -290] },
    pipes: [
      ['left', [-204, -20], 'centre'],
      ['centre', [204, -20], 'lowEast'],
      [[0, 194], 'centre'],
    ],
    pins: { a: pull('left', [-204, 265]), b: push('left', [0, 115], { length: 195 }) },
    ice: [[0, 160]],
    stones: { ball: [0, 194] },
  }),
  { jars: { left: 'ice' }, rooms: { centre: 'girl, pit', lowEast: 'yeti' }, guide: ['b in', 'centre', 'a'] },
);
