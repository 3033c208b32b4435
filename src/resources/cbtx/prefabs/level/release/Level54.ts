import { board, pull } from '../../../../../cbtx/game/define/board.ts';
import { level } from '../../../../../cbtx/game/define/level.ts';

export default level(
  board({
    jars: { left: [-204, 375], deepRight: [204, -328] },
    rooms: { lowWest: [-204, -290], centre: [0, 40], east: [204, 40] },
    pipes: [
      ['left', 'lowWest'],
      [[-204, 200], [0, 200], 'centre'],
      ['east', 'deepRight'],
      ['centre', [0, -125], [204, -125]],
    ],
    pins: {
      a: pull('left', [-204, 265]),
      b: pull('right', [204, -190]),
      c: pull('up', [-100, 200], { length: 100 }),
    },
    planks: [[140, -125]],
    sponges: [[64, -125]],
  }),
  {
    jars: { left: 'ice', deepRight: 'poison' },
    rooms: { lowWest: 'yeti', centre: 'girl, lit torch', east: 'ogre, lit torch' },
    guide: ['a', 'c', 'b'],
  },
);
