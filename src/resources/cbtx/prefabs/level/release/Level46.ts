import { board, pull } from '../../../../../cbtx/game/define/board.ts';
import { level } from '../../../../../cbtx/game/define/level.ts';

export default level(
  board({
    jars: { left: [-204, 375], middle: [0, 375], deepRight: [204, -328] },
    rooms: { lowWest: [-204, -290], low: [0, -290], east: [165, 100] },
    pipes: [
      ['left', 'lowWest'],
      ['middle', 'low'],
      [
        [-204, 40],
        [0, 40],
      ],
      ['deepRight', [204, -60], 'east'],
    ],
    pins: { a: pull('left', [-204, 265]), b: pull('right', [204, -190]) },
    glass: [[0, 190]],
    sponges: [[0, -70]],
  }),
  {
    jars: { left: 'fire', middle: 'ice', deepRight: 'poison' },
    rooms: { lowWest: 'yeti, pit', low: 'girl', east: 'ogre, pit' },
    guide: ['b', 'east'],
  },
);
