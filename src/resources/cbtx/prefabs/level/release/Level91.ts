import { board, pull } from '../../../../../cbtx/game/define/board.ts';
import { level } from '../../../../../cbtx/game/define/level.ts';

export default level(
  board({
    jars: { left: [-204, 375], right: [204, 375] },
    rooms: { lowWest: [-204, -290], low: [0, -290], east: [204, 110], lowEast: [204, -290] },
    pipes: [
      ['left', 'lowWest'],
      [[-204, 180], [0, 180], 'low'],
      ['right', 'east'],
      ['east', 'lowEast'],
      [
        [204, -65],
        [0, -65],
      ],
    ],
    pins: { a: pull('left', [-204, 262]), b: pull('right', [204, 262]) },
    sponges: [[0, -125]],
  }),
  {
    jars: { left: 'fire', right: 'ice' },
    rooms: { lowWest: 'ogre, lit pit', low: 'girl as golem', east: 'girl, pit', lowEast: 'slime' },
    guide: ['east', 'b', 'a'],
  },
);
