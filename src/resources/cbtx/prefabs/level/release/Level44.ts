import { board, pull, push } from '../../../../../cbtx/game/define/board.ts';
import { level } from '../../../../../cbtx/game/define/level.ts';

export default level(
  board({
    jars: { left: [-204, 375], right: [204, 375] },
    rooms: { centre: [0, 90], hall: [0, -290, 588] },
    pipes: [
      ['left', [-204, -290]],
      ['right', [204, -290]],
      [[-204, 90], 'centre'],
      ['centre', [204, 90]],
    ],
    pins: {
      a: pull('left', [-204, 250]),
      b: pull('right', [204, 250]),
      c: push('up', [-134, 90], { length: 150 }),
      d: push('up', [134, 90], { length: 150 }),
    },
    sponges: [[204, -80]],
    corn: [[-204, -80]],
  }),
  {
    jars: { left: 'fire', right: 'ice' },
    rooms: { centre: 'ogre', hall: 'girl' },
    guide: ['d in', 'a'],
  },
);
