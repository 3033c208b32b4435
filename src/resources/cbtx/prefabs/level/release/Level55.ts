import { board, pull } from '../../../../../cbtx/game/define/board.ts';
import { level } from '../../../../../cbtx/game/define/level.ts';

export default level(
  board({
    jars: { left: [-200, 300, 160], deepRight: [200, -328, 160] },
    rooms: { west: [-200, 0, 160], east: [200, 0, 160], highEast: [200, 260, 160], low: [0, -290] },
    pipes: [
      ['left', 'west'],
      ['deepRight', 'east'],
      ['east', 'highEast'],
      ['west', 'east'],
      [[0, 200], 'low'],
    ],
    pins: {
      a: pull('left', [-200, 186]),
      b: pull('right', [200, -200]),
      c: pull('left', [0, 166], { length: 100 }),
      d: pull('right', [0, -52], { length: 92 }),
    },
    stones: { ball: [0, 200] },
  }),
  {
    jars: { left: 'ice', deepRight: 'poison' },
    rooms: { west: 'slime', east: 'ogre, lit torch', highEast: 'girl', low: 'bat' },
    guide: ['c', 'a', 'b', 'd'],
  },
);
