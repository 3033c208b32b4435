import { board, pull } from '../../../../../cbtx/game/define/board.ts';
import { level } from '../../../../../cbtx/game/define/level.ts';

export default level(
  board({
    jars: { left: [-150, 365, 200], right: [150, 365, 200] },
    rooms: { west: [-150, -290, 220], east: [150, -290, 220] },
    pipes: [
      ['left', [-150, 60], 'west'],
      [
        [-150, 60],
        [150, 60],
      ],
      ['right', [150, 60], 'east'],
      [
        [150, 60],
        [-150, 60],
      ],
    ],
    pins: {
      a: pull('left', [-150, 190]),
      b: pull('right', [150, 190]),
      c: pull('up', [0, 60], { length: 180 }),
      d: pull('left', [-150, -70]),
      e: pull('right', [150, -70]),
    },
  }),
  {
    jars: { left: 'ice', right: 'ice' },
    rooms: { west: 'girl, pit', east: 'ogre, torch' },
    guide: ['b', 'e'],
  },
);
