import { board, pull } from '../../../../../cbtx/game/define/board.ts';
import { level } from '../../../../../cbtx/game/define/level.ts';

export default level(
  board({
    jars: { deepLeft: [-112, -328], right: [112, 375] },
    rooms: { highWest: [-112, 290], west: [-112, -30], lowEast: [112, -290] },
    pipes: [
      ['deepLeft', 'west', 'highWest'],
      ['right', 'lowEast'],
      ['west', [112, -30]],
      [
        [14, 172],
        [112, 172],
      ],
    ],
    pins: { a: pull('left', [-112, -208]), b: pull('right', [112, 268]) },
    ice: [[14, 172]],
    balloons: [[38, -30]],
  }),
  {
    jars: { deepLeft: 'poison', right: 'fire' },
    rooms: { highWest: 'ogre, torch', west: 'girl', lowEast: 'yeti, lit pit' },
    guide: ['a', 'b', 'highWest'],
  },
);
