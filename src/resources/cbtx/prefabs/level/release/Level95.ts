import { board, pull } from '../../../../../cbtx/game/define/board.ts';
import { level } from '../../../../../cbtx/game/define/level.ts';

export default level(
  board({
    jars: { deepRight: [204, -328] },
    rooms: { high: [30, 337], centre: [30, 60], lowWest: [-165, -290] },
    pipes: [
      ['deepRight', [204, 60], 'centre', 'high'],
      ['deepRight', [0, -328], 'lowWest'],
      ['lowWest', [-225, 337], 'high'],
      [[-110, 94], 'lowWest'],
    ],
    pins: { a: pull('right', [204, -140]), b: pull('up', [20, -328], { length: 100 }) },
    planks: [[-110, 60]],
    stones: { ball: [-110, 94] },
  }),
  {
    jars: { deepRight: 'poison' },
    rooms: { high: 'ogre, torch', centre: 'nobody, lit torch', lowWest: 'girl, pit' },
    guide: ['high', 'b'],
  },
);
