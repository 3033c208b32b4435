import { board, pull } from '../../../../../cbtx/game/define/board.ts';
import { level } from '../../../../../cbtx/game/define/level.ts';

export default level(
  board({
    jars: { left: [-204, 375], right: [204, 375] },
    rooms: { lowWest: [-204, -290], low: [0, -290], east: [165, 40] },
    pipes: [
      ['left', 'lowWest'],
      ['right', [204, 205], [0, 205], 'low'],
    ],
    pins: { a: pull('right', [204, 270]), b: pull('right', [-204, -125], { length: 304 }) },
    dynamite: [[0, 150]],
  }),
  {
    jars: { left: 'ice', right: 'fire' },
    rooms: { lowWest: 'yeti', low: 'girl', east: 'ogre' },
    guide: ['b half', 'a'],
  },
);
