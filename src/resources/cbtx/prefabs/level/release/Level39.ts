import { board, pull } from '../../../../../cbtx/game/define/board.ts';
import { level } from '../../../../../cbtx/game/define/level.ts';

export default level(
  board({
    jars: { left: [-102, 375, 290], right: [204, 150] },
    rooms: { centre: [0, 105], lowWest: [-204, -290], low: [0, -290] },
    pipes: [
      ['left', [-204, 0], 'lowWest'],
      ['left', [0, 240], 'centre'],
      ['centre', 'low'],
      ['right', [204, -37], [-102, -37], [-102, -95], [-204, -95]],
    ],
    pins: { a: pull('right', [-204, 262], { length: 304 }), b: pull('right', [204, 35]) },
    dynamite: [[-204, -148]],
  }),
  {
    jars: { left: 'fire', right: 'ice' },
    rooms: { centre: 'slime', lowWest: 'ogre', low: 'girl, lit pit' },
    guide: ['a half', 'b', 'a'],
  },
);
