import { board, pull, push } from '../../../../../cbtx/game/define/board.ts';
import { level } from '../../../../../cbtx/game/define/level.ts';

export default level(
  board({
    jars: { left: [-204, 375], right: [204, 375] },
    rooms: { lowWest: [-204, -290], low: [0, -290], east: [204, -20] },
    pipes: [
      ['left', 'lowWest'],
      [
        [-204, 190],
        [204, 190],
      ],
      [
        [-60, 190],
        [-60, -120],
      ],
      [
        [50, 190],
        [50, -60],
      ],
      ['right', 'east'],
    ],
    pins: {
      a: pull('left', [-204, 260]),
      b: pull('right', [204, 260]),
      c: push('down', [-5, 190], { length: 130 }),
    },
    corn: [[-60, 40]],
    dynamite: [
      [-60, -120],
      [50, -60],
    ],
  }),
  {
    jars: { left: 'fire', right: 'ice' },
    rooms: { lowWest: 'slime, lit pit', low: 'girl', east: 'ogre' },
    guide: ['c in', 'a', 'b'],
  },
);
