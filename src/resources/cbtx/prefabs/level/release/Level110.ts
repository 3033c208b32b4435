import { board, pull } from '../../../../../cbtx/game/define/board.ts';
import { level } from '../../../../../cbtx/game/define/level.ts';

export default level(
  board({
    jars: { left: [-204, 375], middle: [0, 375] },
    rooms: { lowWest: [-204, -290], lowEast: [204, -290] },
    pipes: [
      ['left', 'lowWest'],
      ['middle', [0, 20], [-204, 20]],
      [[0, 20], [204, 20], 'lowEast'],
    ],
    pins: { a: pull('left', [-204, 265]), b: pull('right', [0, 265], { length: 100 }) },
    ice: [
      [-204, 150],
      [204, -50],
    ],
    dynamite: [[-204, -110]],
  }),
  {
    jars: { left: 'fire', middle: 'fire' },
    rooms: { lowWest: 'ogre', lowEast: 'girl, torch' },
    guide: ['lowEast', 'b'],
  },
);
