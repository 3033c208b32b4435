import { board, pull } from '../../../../../cbtx/game/define/board.ts';
import { level } from '../../../../../cbtx/game/define/level.ts';

export default level(
  board({
    jars: { left: [-204, 375], middle: [0, 375] },
    rooms: { lowWest: [-204, -290], low: [0, -190], lowEast: [204, -190] },
    pipes: [
      ['left', 'lowWest'],
      ['middle', 'low'],
      [
        [-204, 110],
        [-70, 110],
      ],
      [[0, 210], [204, 210], 'lowEast'],
      ['low', 'lowEast'],
    ],
    pins: { a: pull('left', [-204, 265]), b: pull('right', [204, 60]), c: pull('down', [-156, 110], { length: 100 }) },
    dynamite: [[-74, 110]],
    glass: [[0, 110]],
  }),
  {
    jars: { left: 'fire', middle: 'ice' },
    rooms: { lowWest: 'ogre', low: 'girl, umbrella', lowEast: 'yeti' },
    guide: ['a', 'c'],
  },
);
