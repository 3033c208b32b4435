import { board, pull } from '../../../../../cbtx/game/define/board.ts';
import { level } from '../../../../../cbtx/game/define/level.ts';

export default level(
  board({
    jars: { middle: [0, 375], deepRight: [204, -328] },
    rooms: { lowWest: [-204, -290], low: [0, -290], highEast: [204, 337] },
    pipes: [
      ['middle', 'low'],
      ['highEast', 'deepRight'],
      [[-204, -60], 'lowWest'],
      [
        [-204, -60],
        [204, -60],
      ],
    ],
    pins: { a: pull('right', [-204, -120], { length: 304 }) },
  }),
  {
    jars: { middle: 'half fire', deepRight: 'poison' },
    rooms: { lowWest: 'ogre', low: 'girl', highEast: 'yeti, pit' },
    guide: ['a half', 'highEast'],
  },
);
