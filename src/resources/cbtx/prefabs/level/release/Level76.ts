import { board, pull } from '../../../../../cbtx/game/define/board.ts';
import { level } from '../../../../../cbtx/game/define/level.ts';

export default level(
  board({
    jars: { left: [-170, 375] },
    rooms: { west: [-170, 60], low: [-20, -290], lowEast: [200, -290] },
    pipes: [
      ['left', 'west'],
      ['west', [-170, -90], [-20, -90]],
      [[-20, 60], 'low'],
      ['low', 'lowEast'],
    ],
    pins: { a: pull('left', [-170, 240]) },
    ice: [[-20, 60]],
    corn: [[-20, -140]],
  }),
  {
    jars: { left: 'fire' },
    rooms: { west: 'ogre, torch', low: 'yeti', lowEast: 'girl, torch' },
    guide: ['lowEast', 'west', 'a'],
  },
);
