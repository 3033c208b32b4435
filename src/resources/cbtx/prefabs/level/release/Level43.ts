import { board, pull } from '../../../../../cbtx/game/define/board.ts';
import { level } from '../../../../../cbtx/game/define/level.ts';

export default level(
  board({
    jars: { left: [-100, 375] },
    rooms: { west: [-100, 105], lowWest: [-100, -210], lowEast: [150, -210] },
    pipes: [
      ['left', 'west'],
      ['west', 'lowWest'],
      ['lowWest', 'lowEast'],
    ],
    pins: { a: pull('left', [-100, 260]) },
    ice: [[-100, -52]],
  }),
  {
    jars: { left: 'ice' },
    rooms: { west: 'ogre, torch', lowWest: 'yeti, torch', lowEast: 'girl, pit' },
    guide: ['lowEast', 'a', 'west'],
  },
);
