import { board, pull, push } from '../../../../../cbtx/game/define/board.ts';
import { level } from '../../../../../cbtx/game/define/level.ts';

export default level(
  board({
    jars: { left: [-204, 375], deepRight: [204, -328] },
    rooms: { high: [0, 290], centre: [0, -30], lowWest: [-204, -290], east: [204, 230] },
    pipes: [
      ['left', 'lowWest'],
      [[-204, -30], 'centre'],
      ['high', 'centre'],
      ['east', 'deepRight'],
      ['centre', [204, -30]],
    ],
    pins: {
      a: pull('left', [-204, 265]),
      b: push('down', [-147, -30], { length: 130 }),
      c: pull('right', [204, -200]),
    },
    dynamite: [[0, 130]],
  }),
  {
    jars: { left: 'fire', deepRight: 'poison' },
    rooms: { high: 'bat', centre: 'ogre, lit torch', lowWest: 'slime', east: 'girl, torch' },
    guide: ['b in', 'a', 'c'],
  },
);
