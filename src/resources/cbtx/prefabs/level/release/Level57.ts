import { board, pull, push } from '../../../../../cbtx/game/define/board.ts';
import { level } from '../../../../../cbtx/game/define/level.ts';

export default level(
  board({
    jars: { left: [-204, 375] },
    rooms: { lowWest: [-204, -290], lowEast: [204, -290] },
    pipes: [
      ['left', [-204, 180], [0, 180]],
      [
        [0, 375],
        [0, -172],
      ],
      [[0, 30], [-204, 30], 'lowWest'],
      [[0, -110], [204, -110], 'lowEast'],
    ],
    pins: { a: pull('right', [0, 341]), b: pull('right', [0, 256]), c: push('left', [0, -4], { length: 170 }) },
    glass: [[0, 110]],
    stones: { high: [0, 375], ball: [0, 290] },
  }),
  {
    jars: { left: 'fire' },
    rooms: { lowWest: 'ogre', lowEast: 'girl' },
    guide: ['a', 'b'],
  },
);
