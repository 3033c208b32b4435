import { board, pull } from '../../../../../cbtx/game/define/board.ts';
import { level } from '../../../../../cbtx/game/define/level.ts';

export default level(
  board({
    jars: { left: [-204, 375], middle: [0, 375] },
    rooms: { lowWest: [-204, -290], low: [0, -290], lowEast: [204, -290] },
    pipes: [
      ['left', 'lowWest'],
      ['middle', 'low'],
      ['lowEast', [204, 172], [-204, 172]],
    ],
    pins: {
      a: pull('right', [-204, 245], { length: 304 }),
      b: pull('left', [-204, -15]),
      c: pull('right', [204, -15]),
    },
  }),
  {
    jars: { left: 'fire', middle: 'ice' },
    rooms: { lowWest: 'girl, lit pit', low: 'girl, pit', lowEast: 'ogre, torch' },
    guide: ['c', 'low', 'a'],
  },
);
