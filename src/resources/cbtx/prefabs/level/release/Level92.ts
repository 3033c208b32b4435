import { board, pull } from '../../../../../cbtx/game/define/board.ts';
import { level } from '../../../../../cbtx/game/define/level.ts';

export default level(
  board({
    jars: { left: [-138, 375], right: [165, 375] },
    rooms: { centre: [0, 0], lowWest: [-138, -290], lowEast: [165, -290] },
    pipes: [
      ['left', 'lowWest'],
      ['right', [165, 50], 'centre'],
      ['centre', [0, -145], [-138, -145]],
      [[-28, 220], 'centre'],
      [[145, -70], 'lowEast'],
    ],
    pins: { a: pull('left', [-28, 141], { length: 212 }), b: pull('right', [165, 230]) },
    ice: [
      [-28, 186],
      [145, -70],
    ],
    stones: { ball: [-28, 220] },
  }),
  {
    jars: { left: 'ice', right: 'ice' },
    rooms: { centre: 'girl, torch', lowWest: 'ogre', lowEast: 'yeti' },
    guide: ['centre', 'b'],
  },
);
