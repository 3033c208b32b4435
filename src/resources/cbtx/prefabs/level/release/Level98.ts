import { board, pull } from '../../../../../cbtx/game/define/board.ts';
import { level } from '../../../../../cbtx/game/define/level.ts';

export default level(
  board({
    jars: { middle: [0, 375], deepRight: [204, -328], left: [-204, 375] },
    rooms: { low: [0, -290], highEast: [204, 337] },
    pipes: [
      ['middle', 'low'],
      ['highEast', 'deepRight'],
      ['left', [-204, 10]],
      [
        [-204, 10],
        [0, 10],
      ],
    ],
    pins: { a: pull('left', [204, 90], { length: 304 }), b: pull('left', [204, -125], { length: 304 }) },
  }),
  {
    jars: { middle: 'fire', deepRight: 'poison', left: 'ice' },
    rooms: { low: 'girl', highEast: 'bat, torch' },
    guide: ['b half', 'a', 'highEast'],
  },
);
