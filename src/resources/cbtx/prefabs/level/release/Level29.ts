import { board, pull } from '../../../../../cbtx/game/define/board.ts';
import { level } from '../../../../../cbtx/game/define/level.ts';

export default level(
  board({
    jars: { left: [-110, 375] },
    rooms: { west: [-110, 145], lowWest: [-110, -130], lowEast: [130, -130] },
    pipes: [
      ['left', 'west'],
      ['west', 'lowWest'],
      [[30, 200], [30, 40], [130, 40], 'lowEast'],
    ],
    pins: { a: pull('left', [-110, 278]) },
    ice: [[30, 170]],
  }),
  {
    jars: { left: 'ice' },
    rooms: { west: 'yeti, pit', lowWest: 'girl, pit', lowEast: 'slime' },
    guide: ['lowWest', 'a', 'west'],
  },
);
