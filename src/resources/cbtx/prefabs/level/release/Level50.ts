import { board, pull } from '../../../../../cbtx/game/define/board.ts';
import { level } from '../../../../../cbtx/game/define/level.ts';

export default level(
  board({
    jars: { left: [204, 375] },
    rooms: { lowWest: [-204, -290], low: [0, -290], lowEast: [204, -290] },
    pipes: [
      ['left', 'lowEast'],
      [[204, 60], [0, 60], 'low'],
      [[-204, 20], 'lowWest'],
    ],
    pins: {
      a: pull('right', [-204, -14], { length: 304 }),
      b: pull('right', [204, 265]),
    },
    stones: { ball: [-204, 20] },
  }),
  { jars: { left: 'fire' }, rooms: { lowWest: 'ogre', low: 'girl', lowEast: 'yeti, lit pit' }, guide: ['a half', 'b'] },
);
