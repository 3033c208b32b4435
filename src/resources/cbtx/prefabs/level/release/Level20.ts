import { board, pull } from '../../../../../cbtx/game/define/board.ts';
import { level } from '../../../../../cbtx/game/define/level.ts';

export default level(
  board({
    jars: { deep: [-112, -328], right: [112, 375] },
    rooms: { high: [-112, 337], lowEast: [112, -290] },
    pipes: [
      ['deep', 'high'],
      ['right', 'lowEast'],
    ],
    pins: { a: pull('left', [-112, 40]), b: pull('right', [112, -125]) },
  }),
  {
    jars: { deep: 'poison', right: 'fire' },
    rooms: { high: 'ogre, torch', lowEast: 'girl, lit pit' },
    guide: ['high', 'a'],
  },
);
