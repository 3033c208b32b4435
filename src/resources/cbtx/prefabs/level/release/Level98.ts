import { board, pull } from '../../../../../cbtx/game/define/board.ts';
import { level } from '../../../../../cbtx/game/define/level.ts';

export default level(
  board({
    jars: { left: [-204, 375], deepRight: [204, -328] },
    rooms: { lowWest: [-204, -290], centre: [-40, 40], highEast: [204, 337] },
    pipes: [
      ['left', 'lowWest'],
      [[-204, 210], [-40, 210], 'centre'],
      ['highEast', 'deepRight'],
      ['centre', [204, 40]],
    ],
    pins: {
      a: pull('left', [-204, 265]),
      b: pull('right', [204, -190]),
      c: pull('up', [120, 40], { length: 100 }),
      d: pull('up', [-84, 210], { length: 100 }),
    },
    planks: [[-204, -60]],
    stones: { ball: [-204, -26] },
  }),
  {
    jars: { left: 'fire', deepRight: 'poison' },
    rooms: { lowWest: 'girl', centre: 'ogre, lit torch', highEast: 'bat, lit torch' },
    guide: ['d', 'a', 'b'],
  },
);
