import { board, pull } from '../../../../../cbtx/game/define/board.ts';
import { level } from '../../../../../cbtx/game/define/level.ts';

export default level(
  board({
    jars: { right: [204, 375] },
    rooms: { lowWest: [-204, -290], low: [0, -290], lowEast: [204, -290] },
    pipes: [
      ['right', 'lowEast'],
      [[204, 180], [-204, 180], 'lowWest'],
      [[0, 78], 'low'],
      [
        [204, -110],
        [0, -110],
      ],
    ],
    pins: {
      a: pull('right', [-204, 44], { length: 304 }),
      b: pull('right', [204, 265]),
      c: pull('up', [118, -110], { length: 100 }),
    },
    stones: { ball: [0, 78] },
  }),
  { jars: { right: 'fire' }, rooms: { lowWest: 'girl', low: 'ogre', lowEast: 'yeti' }, guide: ['b', 'c'] },
);
