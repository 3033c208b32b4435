import { board, pull } from '../../../../../cbtx/game/define/board.ts';
import { level } from '../../../../../cbtx/game/define/level.ts';

export default level(
  board({
    jars: { deepLeft: [-112, -328], right: [112, 375] },
    rooms: { west: [-112, 40], highWest: [-112, 337], lowEast: [112, -290] },
    pipes: [
      ['deepLeft', 'west'],
      ['west', 'highWest'],
      ['right', 'lowEast'],
    ],
    pins: { a: pull('left', [-112, -165]), b: pull('right', [112, 225]) },
  }),
  {
    jars: { deepLeft: 'poison', right: 'fire' },
    rooms: { west: 'slime, torch', highWest: 'yeti, torch', lowEast: 'girl, lit pit' },
    guide: ['west', 'highWest', 'a'],
  },
);
