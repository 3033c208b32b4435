import { board, pull } from '../../../../../cbtx/game/define/board.ts';
import { level } from '../../../../../cbtx/game/define/level.ts';

export default level(
  board({
    jars: { right: [204, 375] },
    rooms: { lowWest: [-204, -290], low: [0, -290] },
    pipes: [
      ['right', [204, 220], [0, 220], 'low'],
      [[0, 90], [-204, 90], 'lowWest'],
    ],
    pins: { a: pull('right', [-204, -110], { length: 304 }), b: pull('left', [0, 186], { length: 100 }) },
    glass: [[0, 0]],
    stones: { ball: [0, 220] },
  }),
  { jars: { right: 'fire' }, rooms: { lowWest: 'ogre', low: 'girl' }, guide: ['a half', 'b'] },
);
