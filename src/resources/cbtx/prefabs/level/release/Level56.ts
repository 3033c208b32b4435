import { board, pull } from '../../../../../cbtx/game/define/board.ts';
import { level } from '../../../../../cbtx/game/define/level.ts';

export default level(
  board({
    jars: { left: [-204, 375], deepRight: [204, -328] },
    rooms: { west: [-204, 0], high: [0, 200], east: [204, -60], low: [0, -290] },
    pipes: [
      ['left', [-150, 200], 'west'],
      ['west', [-204, -290], 'low'],
      ['deepRight', 'east'],
      ['east', [204, 200], 'high'],
    ],
    pins: { a: pull('right', [204, -205]) },
    planks: [[-150, 200]],
  }),
  {
    jars: { left: 'ice', deepRight: 'poison' },
    rooms: { west: 'girl, pit', high: 'ogre, lit torch', east: 'girl, pit', low: 'yeti' },
    guide: ['west', 'a'],
  },
);
