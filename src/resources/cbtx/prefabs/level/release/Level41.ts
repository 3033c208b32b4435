import { board, pull } from '../../../../../cbtx/game/define/board.ts';
import { level } from '../../../../../cbtx/game/define/level.ts';

export default level(
  board({
    jars: { left: [-204, 375], right: [204, 375] },
    rooms: { west: [-204, 40], centre: [0, 40], low: [0, -290], lowEast: [204, -290], lowWest: [-204, -290] },
    pipes: [
      ['left', 'west'],
      ['west', 'lowWest'],
      ['right', 'lowEast'],
      ['centre', [204, 40]],
      [[0, -125], 'low'],
      [
        [-204, -125],
        [204, -125],
      ],
    ],
    pins: { a: pull('left', [-204, 265]), b: pull('up', [148, 40], { length: 100 }), c: pull('right', [204, -70]) },
  }),
  {
    jars: { left: 'half ice', right: 'half ice' },
    rooms: { west: 'yeti', centre: 'slime, torch', low: 'girl, pit', lowEast: 'girl, pit', lowWest: 'ogre, torch' },
    guide: ['b', 'low', 'lowEast', 'a'],
  },
);
