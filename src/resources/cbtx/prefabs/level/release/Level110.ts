import { board, pull } from '../../../../../cbtx/game/define/board.ts';
import { level } from '../../../../../cbtx/game/define/level.ts';

export default level(
  board({
    jars: { left: [-204, 375], middle: [20, 270] },
    rooms: { lowWest: [-204, -210], lowEast: [204, -210] },
    pipes: [
      ['left', 'lowWest'],
      ['middle', [20, 85], [-204, 85]],
      [[20, 85], [204, 85], 'lowEast'],
    ],
    pins: { a: pull('left', [-204, 265]), b: pull('right', [20, 160], { length: 100 }) },
    ice: [
      [-204, 180],
      [204, 5],
    ],
    dynamite: [[-204, -30]],
  }),
  {
    jars: { left: 'fire', middle: 'fire' },
    rooms: { lowWest: 'ogre', lowEast: 'girl, torch' },
    guide: ['lowEast', 'b'],
  },
);
