import { board, pull } from '../../../../../cbtx/game/define/board.ts';
import { level } from '../../../../../cbtx/game/define/level.ts';

export default level(
  board({
    jars: { deep: [-110, -328], right: [204, 375] },
    rooms: { high: [-110, 310], west: [-110, -20], lowEast: [204, -290] },
    pipes: [
      ['deep', 'west', 'high'],
      ['right', 'lowEast'],
      ['west', [204, -20]],
      [
        [15, 230],
        [204, 230],
      ],
    ],
    pins: { a: pull('left', [-110, -205]), b: pull('right', [204, 268]) },
    ice: [[15, 230]],
    balloons: [[70, -20]],
  }),
  {
    jars: { deep: 'poison', right: 'fire' },
    rooms: { high: 'ogre, torch', west: 'girl', lowEast: 'yeti, lit pit' },
    guide: ['a', 'b', 'high'],
  },
);
