import { board, pull } from '../../../../../cbtx/game/define/board.ts';
import { level } from '../../../../../cbtx/game/define/level.ts';

export default level(
  board({
    jars: { left: [-204, 375] },
    rooms: { west: [-204, 110], centre: [0, -90], lowEast: [204, -290] },
    pipes: [
      ['left', 'west'],
      ['west', [0, 110], 'centre'],
      ['centre', [204, -90], 'lowEast'],
    ],
    pins: { a: pull('left', [-204, 265]) },
  }),
  {
    jars: { left: 'ice' },
    rooms: { west: 'bat as girl, torch', centre: 'girl, torch', lowEast: 'girl as yeti, torch' },
    guide: ['centre', 'lowEast', 'a'],
  },
);
