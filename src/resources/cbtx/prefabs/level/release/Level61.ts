import { board, pull } from '../../../../../cbtx/game/define/board.ts';
import { level } from '../../../../../cbtx/game/define/level.ts';

export default level(
  board({
    jars: { middle: [0, 375], right: [204, 375] },
    rooms: { lowWest: [-204, -290], centre: [0, 40], lowEast: [204, -290] },
    pipes: [
      ['middle', 'centre'],
      ['right', 'lowEast'],
      ['centre', [0, -125]],
      [[-204, -125], 'lowWest'],
      [
        [-204, -125],
        [204, -125],
      ],
    ],
    pins: { a: pull('left', [204, 265], { length: 304 }), b: pull('right', [204, -40]) },
  }),
  {
    jars: { middle: 'ice', right: 'fire' },
    rooms: { lowWest: 'ogre', centre: 'girl, pit', lowEast: 'girl, pit' },
    guide: ['centre', 'lowEast', 'a'],
  },
);
