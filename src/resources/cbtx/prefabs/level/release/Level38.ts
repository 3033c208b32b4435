import { board, push } from '../../../../../cbtx/game/define/board.ts';
import { level } from '../../../../../cbtx/game/define/level.ts';

export default level(
  board({
    jars: {},
    rooms: { west: [-204, 120], east: [204, 120], lowWest: [-204, -170], lowEast: [204, -170] },
    pipes: [
      [[-62, 260], [-62, 190], 'east'],
      [[62, 110], [62, 40], 'west'],
      ['west', 'lowWest'],
      ['east', 'lowEast'],
    ],
    pins: { a: push('down', [28, 190], { length: 100 }) },
    ice: [
      [-62, 260],
      [62, 110],
    ],
  }),
  {
    jars: {},
    rooms: { west: 'girl, pit', east: 'girl, pit', lowWest: 'yeti', lowEast: 'girl' },
    guide: ['a in', 'west', 'east'],
  },
);
