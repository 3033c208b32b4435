import { board, pull } from '../../../../../cbtx/game/define/board.ts';
import { level } from '../../../../../cbtx/game/define/level.ts';

export default level(
  board({
    jars: { right: [204, 375], deepLeft: [-204, -328] },
    rooms: { high: [-20, 240], west: [-204, -90], lowEast: [204, -290] },
    pipes: [
      ['deepLeft', 'west'],
      ['right', 'lowEast'],
      ['high', [204, 240]],
      [
        [-160, 80],
        [204, 80],
      ],
    ],
    pins: { a: pull('right', [204, 285]), b: pull('left', [-204, -228]), c: pull('right', [204, 160]) },
    ice: [[-130, 80]],
    corn: [[204, -70]],
  }),
  {
    jars: { right: 'fire', deepLeft: 'poison' },
    rooms: { high: 'slime', west: 'ogre, torch', lowEast: 'girl' },
    guide: ['a', 'c', 'b', 'west'],
  },
);
