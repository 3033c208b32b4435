import { board, pull } from '../../../../../cbtx/game/define/board.ts';
import { level } from '../../../../../cbtx/game/define/level.ts';

export default level(
  board({
    jars: { left: [-204, 375], middle: [0, 70] },
    rooms: { west: [-204, 150], lowWest: [-204, -160], lowEast: [204, -160] },
    pipes: [
      ['left', 'west'],
      ['west', [204, 200], 'lowEast'],
      ['middle', [0, -160], 'lowWest'],
      [[0, -160], 'lowEast'],
    ],
    pins: { a: pull('left', [-204, 282]), b: pull('right', [0, -32], { length: 100 }) },
    ice: [[0, -90]],
    sponges: [[-70, -160]],
  }),
  {
    jars: { left: 'ice', middle: 'fire' },
    rooms: { west: 'yeti', lowWest: 'girl', lowEast: 'ogre, umbrella' },
    guide: ['b', 'a'],
  },
);
