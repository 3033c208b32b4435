import { board, pull } from '../../../../../cbtx/game/define/board.ts';
import { level } from '../../../../../cbtx/game/define/level.ts';

export default level(
  board({
    jars: { left: [-204, 375], deep: [0, -328] },
    rooms: { west: [-204, 40], lowWest: [-204, -290], highEast: [204, 337], east: [204, 40], high: [0, 337] },
    pipes: [
      ['left', 'west'],
      ['west', 'lowWest'],
      ['highEast', 'east'],
      ['high', 'deep'],
      ['east', [204, -125]],
      [
        [0, -125],
        [204, -125],
      ],
    ],
    pins: { a: pull('left', [-204, 185]) },
  }),
  {
    jars: { left: 'ice', deep: 'poison' },
    rooms: { west: 'girl, torch', lowWest: 'bat, torch', highEast: 'golem, torch', east: 'girl', high: 'slime, torch' },
    guide: ['west', 'a', 'highEast', 'high'],
  },
);
