import { board, pull, push } from '../../../../../cbtx/game/define/board.ts';
import { level } from '../../../../../cbtx/game/define/level.ts';

export default level(
  board({
    jars: { left: [-204, 375], right: [204, 375] },
    rooms: { lowWest: [-204, -290], low: [0, -290], east: [204, -70] },
    pipes: [
      ['left', 'lowWest'],
      [
        [-204, 190],
        [204, 190],
      ],
      [
        [-70, 190],
        [-70, -120],
      ],
      [
        [40, 190],
        [40, -60],
      ],
      ['right', 'east'],
    ],
    pins: { a: pull('left', [-204, 260]), b: pull('right', [204, 260]), c: push('left', [40, 95], { length: 100 }) },
    dynamite: [
      [-70, -120],
      [40, -60],
    ],
    corn: [[-70, 30]],
  }),
  {
    jars: { left: 'fire', right: 'ice' },
    rooms: { lowWest: 'slime, lit pit', low: 'girl', east: 'ogre' },
    guide: ['c in', 'a'],
  },
);
