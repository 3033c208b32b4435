import { board, pull } from '../../../../../cbtx/game/define/board.ts';
import { level } from '../../../../../cbtx/game/define/level.ts';

export default level(
  board({
    jars: { left: [-204, 340], right: [204, -10] },
    rooms: { highEast: [204, 300], west: [-204, 60], lowWest: [-204, -250], lowEast: [204, -250] },
    pipes: [
      ['left', [0, 340], [0, -250], 'lowWest'],
      [[0, 340], 'highEast'],
      [[0, 60], 'west'],
      ['right', [0, -10]],
      [[0, -250], 'lowEast'],
    ],
    pins: {
      a: pull('up', [-62, 340], { length: 100 }),
      b: pull('left', [0, 190], { length: 100 }),
      c: pull('up', [62, -10], { length: 100 }),
      d: pull('left', [0, -130], { length: 100 }),
    },
  }),
  {
    jars: { left: 'ice', right: 'ice' },
    rooms: { highEast: 'girl, pit', west: 'ogre, torch', lowWest: 'ogre, torch', lowEast: 'girl, pit' },
    guide: ['b', 'd', 'highEast', 'lowEast', 'a'],
  },
);
