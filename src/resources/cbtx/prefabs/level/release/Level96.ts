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
      [
        [-204, -118],
        [204, -118],
      ],
    ],
    pins: {
      a: pull('right', [-204, 245], { length: 304 }),
      b: pull('left', [-204, -160]),
      c: pull('left', [0, 25], { length: 100 }),
      d: pull('right', [204, -160]),
    },
  }),
  {
    jars: { left: 'fire', middle: 'ice' },
    rooms: { lowWest: 'slime, lit torch', low: 'girl, pit', lowEast: 'yeti, torch' },
    guide: ['b', 'c', 'd', 'low', 'a'],
  },
);
