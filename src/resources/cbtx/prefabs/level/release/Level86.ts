import { board, pull } from '../../../../../cbtx/game/define/board.ts';
import { level } from '../../../../../cbtx/game/define/level.ts';

export default level(
  board({
    jars: { left: [-204, 375], right: [204, 375] },
    rooms: { west: [-204, 30], centre: [0, -70], lowEast: [204, -290] },
    pipes: [
      ['left', 'west'],
      ['west', [-204, -145], 'centre'],
      [[-204, 240], [0, 240], 'centre'],
      ['right', [150, 0], 'lowEast'],
    ],
    pins: { a: pull('right', [-204, 190], { length: 304 }), b: pull('left', [-204, -110]) },
    planks: [[150, -110]],
    dynamite: [[0, 90]],
  }),
  {
    jars: { left: 'fire', right: 'ice' },
    rooms: { west: 'yeti', centre: 'ogre', lowEast: 'girl' },
    guide: ['a half', 'b'],
  },
);
