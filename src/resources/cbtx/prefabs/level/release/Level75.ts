import { board, pull } from '../../../../../cbtx/game/define/board.ts';
import { level } from '../../../../../cbtx/game/define/level.ts';

export default level(
  board({
    jars: { left: [-204, 375], deepRight: [204, -328] },
    rooms: { lowWest: [-204, -290], high: [0, 190], low: [0, -150], east: [204, 20] },
    pipes: [
      ['left', 'lowWest'],
      [[-204, 190], 'high'],
      ['high', 'low'],
      ['low', [204, -150]],
      ['east', 'deepRight'],
    ],
    pins: { a: pull('left', [-204, 265]), b: pull('right', [204, -210]) },
    sponges: [[0, 20]],
  }),
  {
    jars: { left: 'ice', deepRight: 'poison' },
    rooms: { lowWest: 'yeti', high: 'girl, torch', low: 'girl', east: 'ogre, lit torch' },
    guide: ['high', 'a', 'b'],
  },
);
